/*
 * Keeps one Java machine for the whole process and speaks to the game through it, a line at a
 * time. The first Phone starts the machine and has the script load the game's library; every Phone
 * then launches the game. The variables set at that start are shared by all later calls, and env
 * is valid only on the thread that made the machine. The helpers are built on run, most of them
 * adding the frames in which the game hears what it was told.
 */
#include "app/phone/phone.h"

#include <jni.h>

#include <cstdio>
#include <cstdlib>

#include "shell/phone/java.h"

// The machine handles its own faults of memory, on purpose, and never frees what it has.
extern "C" const char* __asan_default_options() {
    return "handle_segv=0:handle_sigbus=0:handle_sigfpe=0:use_sigaltstack=0:detect_leaks=0";
}

namespace game {
namespace {

JNIEnv* env;
jclass script;
jmethodID runLine;

jint machineSays(FILE*, const char* pattern, va_list values) {
    char words[500];
    const int length = std::vsnprintf(words, sizeof words, pattern, values);
    // Turns each message of the machine, such as a complaint of its JNI check, into a failed test.
    ADD_FAILURE() << "the Java machine says: " << words;
    return length;
}

void require(bool well) {
    if (well) return;
    if (env) env->ExceptionDescribe();
    // Without a working machine no later test could run, so the process ends here.
    std::abort();
}

void startMachine() {
    const auto option = [](const char* text, void* more = nullptr) {
        return JavaVMOption{const_cast<char*>(text), more};
    };
    JavaVMOption options[] = {option("vfprintf", reinterpret_cast<void*>(machineSays)),
                              option("-Xcheck:jni"),
                              option("-Djava.class.path=" CLASSES),
                              option("-Xmx64m"),
                              option("-XX:+UseSerialGC"),
                              option("-XX:-UsePerfData")};
    JavaVMInitArgs arguments{JNI_VERSION_1_6, jint(std::size(options)), options, JNI_FALSE};
    JavaVM* machine = nullptr;
    require(JNI_CreateJavaVM(&machine, reinterpret_cast<void**>(&env), &arguments) == JNI_OK);
    require((script = env->FindClass("example/food_trucks/Script")));
    require((runLine = env->GetStaticMethodID(script, "run", "(Ljava/lang/String;)Ljava/lang/String;")));

    env->CallStaticObjectMethod(script, runLine, env->NewStringUTF("load|" LIBRARY));
    require(!env->ExceptionCheck());
}

}  // namespace

Phone::Phone() {
    if (!env) startMachine();
    run("answer|yes");
    EXPECT_EQ(run("launch||2272|1280"), "");
    pass(.1f);
    calls();
}

Phone::~Phone() { pass(.1f); }

std::string Phone::run(const std::string& line) {
    const jstring words = java::toJava(line);
    const auto answer = jstring(env->CallStaticObjectMethod(script, runLine, words));
    require(!env->ExceptionCheck());
    std::string text = java::text(answer);
    // This thread never returns to Java, which would free these references, so they would pile up.
    for (jstring used : {words, answer}) env->DeleteLocalRef(used);
    return text;
}

void Phone::tell(const std::string& line) {
    run(line);
    EXPECT_EQ(run("frame|0"), "");
}

void Phone::pass(float seconds) {
    // Two frames for .1; a remainder shorter than .05 still gets a whole frame.
    for (; seconds > 0; seconds -= .05f) EXPECT_EQ(run("frame|0.05"), "");
}

void Phone::signIn(const std::string& user) {
    // No frame yet: the one in tell hears name and sign-in together.
    run("GetSignedInAccountName|" + user);
    tell("SignInSuccessfully");
}

}  // namespace game
