// How a function becomes a static native method of a Java class. `owner` is the class's path as the native
// interface spells it; the build knows PHONE_BRIDGE_SYMBOL and PHONE_VIEW_SYMBOL.
#pragma once
#include <jni.h>

#define JAVA_NATIVE_NAME(owner, name) Java_##owner##_##name
#define JAVA_NATIVE(owner, Result, name, ...)                                  \
    extern "C" JNIEXPORT Result JNICALL JAVA_NATIVE_NAME(owner, name)(JNIEnv*, \
                                                                      jclass __VA_OPT__(, ) __VA_ARGS__)
