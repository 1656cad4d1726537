/*
 * Copies texts and lists between C++ and Java and runs static Java methods. meet() has to come
 * first, as it stores the machine and the parts of Java's String that the conversions use. After a
 * step that may throw, the code looks for a pending exception: the conversions leave it pending
 * and return early, while Class clears it and answers nothing.
 */
#include "shell/phone/java.h"

#include "engine/format.h"

namespace game::java {

static JavaVM* machine;
static struct {
    jclass type;
    jmethodID fromBytes, getBytes;
    jobject utf8;
} strings;

// A JNIEnv is valid in one thread only, so it is asked for each time and never stored.
JNIEnv& env() {
    void* ofThisThread = nullptr;
    machine->GetEnv(&ofThisThread, JNI_VERSION_1_6);
    return *static_cast<JNIEnv*>(ofThisThread);
}

// While an exception is pending, next to nothing may be asked of Java.
static bool failed() { return env().ExceptionCheck(); }

static bool forgetFailure() {
    const bool was = failed();
    env().ExceptionClear();
    return was;
}

// A local reference ends with the native call that made it, and a global one lasts and serves all
// threads. A failed lookup is forgotten and gives null.
static jobject keep(jobject local) {
    if (forgetFailure()) return nullptr;
    const jobject global = env().NewGlobalRef(local);
    env().DeleteLocalRef(local);
    return global;
}

void meet(JavaVM* loading) {
    machine = loading;
    strings.type = jclass(keep(env().FindClass("java/lang/String")));
    strings.fromBytes = env().GetMethodID(strings.type, "<init>", "([BLjava/lang/String;)V");
    strings.getBytes = env().GetMethodID(strings.type, "getBytes", "(Ljava/lang/String;)[B");
    strings.utf8 = keep(env().NewStringUTF("UTF-8"));
}

// ---- From Java ----

std::string text(jstring string) {
    // Java does the encoding, since the interface's own UTF-8 functions write a character beyond
    // U+FFFF in six bytes instead of four.
    if (!string || failed()) return {};
    const auto bytes = jbyteArray(env().CallObjectMethod(string, strings.getBytes, strings.utf8));
    if (failed()) return {};
    std::string copy(size_t(env().GetArrayLength(bytes)), '\0');
    env().GetByteArrayRegion(bytes, 0, jsize(copy.size()), reinterpret_cast<jbyte*>(copy.data()));
    env().DeleteLocalRef(bytes);
    return copy;
}

static jsize lengthOf(jarray array) { return array && !failed() ? env().GetArrayLength(array) : 0; }

std::vector<std::string> texts(jobjectArray array) {
    std::vector<std::string> copies;
    for (jsize at = 0, count = lengthOf(array); at < count && !failed(); ++at) {
        const auto string = jstring(env().GetObjectArrayElement(array, at));
        copies.push_back(text(string));
        // Dropped in each round, or a long list would pile up local references until the call from
        // Java returns.
        env().DeleteLocalRef(string);
    }
    return copies;
}

std::vector<int> numbers(jintArray array) {
    std::vector<int> copies(size_t(lengthOf(array)), 0);
    // A null array has length 0 and isn't touched.
    if (!copies.empty()) env().GetIntArrayRegion(array, 0, jsize(copies.size()), copies.data());
    return copies;
}

// ---- To Java ----

jstring toJava(std::string_view text) {
    const jbyteArray bytes = failed() ? nullptr : env().NewByteArray(jsize(text.size()));
    if (!bytes) return nullptr;
    env().SetByteArrayRegion(bytes, 0, jsize(text.size()), reinterpret_cast<const jbyte*>(text.data()));
    const jobject string =
        failed() ? nullptr : env().NewObject(strings.type, strings.fromBytes, bytes, strings.utf8);
    env().DeleteLocalRef(bytes);
    return failed() ? nullptr : jstring(string);
}

jobjectArray toJava(const std::vector<std::string>& texts) {
    const auto array = failed() ? nullptr : env().NewObjectArray(jsize(texts.size()), strings.type, nullptr);
    for (jsize at = 0; const std::string& text : texts) {
        const jstring string = toJava(text);
        // This also covers an array that couldn't be made: its exception is still pending, so the
        // first text comes back null before the array is used.
        if (!string) return nullptr;
        env().SetObjectArrayElement(array, at++, string);
        env().DeleteLocalRef(string);
    }
    return array;
}

jintArray toJava(const std::vector<int>& numbers) {
    const jintArray array = failed() ? nullptr : env().NewIntArray(jsize(numbers.size()));
    if (array) env().SetIntArrayRegion(array, 0, jsize(numbers.size()), numbers.data());
    return array;
}

// ---- Static methods ----

Class::Class(const char* path) : class_(jclass(keep(env().FindClass(path)))) {}

// A missing method raises an exception in Java, which is cleared here so that later calls work.
// For an int and a text without a result, the signature is (ILjava/lang/String;)V.
jmethodID Class::find(const char* method, const std::string& signature) const {
    if (!class_) return nullptr;
    const jmethodID found = env().GetStaticMethodID(class_, method, signature.c_str());
    return forgetFailure() ? nullptr : found;
}

std::optional<jvalue> Class::run(const char* method, jmethodID id, char result, const jvalue* args) const {
    // Zeroed, so a void method has an answer too, which tells that it ran without throwing.
    jvalue answer{};
    // An argument that couldn't be converted has left an exception pending. The method is then not
    // called, and the check below clears the exception and answers nothing.
    if (!failed()) switch (result) {
            case 'Z': answer.z = env().CallStaticBooleanMethodA(class_, id, args); break;
            case 'F': answer.f = env().CallStaticFloatMethodA(class_, id, args); break;
            default: env().CallStaticVoidMethodA(class_, id, args);
        }
    if (!forgetFailure()) return answer;
    eng::log("the shell's %s has thrown an exception", method);
    return std::nullopt;
}

}  // namespace game::java
