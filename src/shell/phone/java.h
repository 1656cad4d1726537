// Texts and lists on their way to and from Java, and calls of its static methods.
#pragma once
#include <jni.h>

#include <array>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace game::java {

void meet(JavaVM*);  // once, while the library is loaded
JNIEnv& env();       // of this thread, which is one of Java's

// Null is empty. Texts are real UTF-8 here, not the dialect of the native interface.
std::string text(jstring);
std::vector<std::string> texts(jobjectArray);
std::vector<int> numbers(jintArray);

// Local references. Null, with an exception pending, when memory has run out.
jstring toJava(std::string_view);
jobjectArray toJava(const std::vector<std::string>&);
jintArray toJava(const std::vector<int>&);

// A class of the shell. One that is missing, a method that is, and a method that throws all do nothing, and
// answer nothing. A method's signature follows from the types of the arguments.
class Class {
public:
    Class() = default;
    explicit Class(const char* path);  // while the library is loaded: later, a thread may not find it

    template <class... Args>
    void call(const char* method, const Args&... args) const {
        invoke(method, 'V', args...);
    }
    bool ask(const char* method) const { return invoke(method, 'Z').value_or(jvalue{}).z != 0; }
    template <class... Args>
    std::optional<float> askFloat(const char* method, const Args&... args) const {
        const auto answer = invoke(method, 'F', args...);
        return answer ? std::optional(answer->f) : std::nullopt;
    }

private:
    static const char* typeOf(int) { return "I"; }
    static const char* typeOf(std::string_view) { return "Ljava/lang/String;"; }
    static const char* typeOf(const std::vector<std::string>&) { return "[Ljava/lang/String;"; }
    static const char* typeOf(const std::vector<int>&) { return "[I"; }
    static jvalue valueOf(int number) { return {.i = number}; }
    static jvalue valueOf(const auto& object) { return {.l = toJava(object)}; }

    template <class... Args>
    std::optional<jvalue> invoke(const char* method, char result, const Args&... args) const {
        const jmethodID found = find(method, (std::string("(") + ... + typeOf(args)) + ')' + result);
        if (!found) return std::nullopt;
        const LocalReferences droppedAfterwards;
        const std::array<jvalue, sizeof...(Args)> values{valueOf(args)...};
        return run(method, found, result, values.data());
    }
    jmethodID find(const char* method, const std::string& signature) const;
    std::optional<jvalue> run(const char* method, jmethodID, char result, const jvalue* args) const;

    struct LocalReferences {
        const bool opened = env().PushLocalFrame(16) == JNI_OK;
        ~LocalReferences() {
            if (opened) env().PopLocalFrame(nullptr);
        }
    };

    jclass class_ = nullptr;
};

}  // namespace game::java
