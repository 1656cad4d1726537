// The game as a library that a phone's app loads. The app's view launches it and then drives it, always from
// the same thread, which is the main loop.
#include <optional>
#include <stdexcept>
#include <utility>

#include "app/game_application.h"
#include "app/save_watch.h"
#include "engine/format.h"
#include "engine/stage.h"
#include "shell/phone/native.h"
#include "shell/phone/phone_shell.h"

#define NATIVE(...) JAVA_NATIVE(PHONE_VIEW_SYMBOL, void, __VA_ARGS__)

namespace game {
namespace {

struct Launched {
    eng::Size screen;  // pixels
    eng::Stage stage;
    GameApplication application{Shipped::FirstTruck};
    std::optional<SaveWatch> saveWatch;  // none without a home, where nothing is meant to last

    Launched(eng::Size pixels, const std::string& home)
        : screen(pixels), stage({.window = pixels, .home = home}) {
        if (!home.empty()) saveWatch.emplace(home);
    }

    eng::Vec2 toWorld(float x, float y) const {  // from pixels, which count from the top
        const float scale = stage.design().h / screen.h;
        return {x * scale, (screen.h - y) * scale};
    }
};

// A phone ends its apps without a word, so nothing is taken down at the end. Each frame has saved its work.
Launched* launched = nullptr;

// No exception may pass through Java's frames. It goes on as one of Java's.
void guarded(const auto& work) {
    try {
        work();
    } catch (const std::exception& problem) {
        java::env().ThrowNew(java::env().FindClass("java/lang/IllegalStateException"), problem.what());
    }
}

void drive(const auto& work) {  // before the launch there is nothing to drive
    if (launched) guarded(work);
}

}  // namespace

extern "C" JNIEXPORT jint JNI_OnLoad(JavaVM* machine, void*) {
    eng::log("the game's library is loaded");
    java::meet(machine);
    static PhoneShell phone;
    setShell(&phone);
    return JNI_VERSION_1_6;
}

// `home` is the folder that the game may write in, and that truck packs are unpacked into.
NATIVE(launch, jstring home, jint width, jint height) {
    guarded([&] {
        if (width <= 0 || height <= 0) throw std::invalid_argument("the view has no size");
        delete std::exchange(launched, nullptr);
        launched = new Launched({float(width), float(height)}, java::text(home));
        published.renewAll();
    });
}

NATIVE(frame, jfloat seconds) {
    drive([&] {
        inbox.deliver();
        launched->stage.step(seconds);
        if (launched->saveWatch) launched->saveWatch->tick(seconds);
        published.afterFrame();
    });
}

NATIVE(background) {
    drive([] {
        launched->application.background();
        published.renewAll();  // there may be no more frames
    });
}
NATIVE(foreground) {
    drive([&] { launched->application.foreground(); });
}

NATIVE(touchBegan, jfloat x, jfloat y) {
    drive([&] { launched->stage.touchBegan(launched->toWorld(x, y)); });
}
NATIVE(touchMoved, jfloat x, jfloat y) {
    drive([&] { launched->stage.touchMoved(launched->toWorld(x, y)); });
}
NATIVE(touchEnded, jfloat x, jfloat y) {
    drive([&] { launched->stage.touchEnded(launched->toWorld(x, y)); });
}
NATIVE(backKey) {
    drive([&] { launched->stage.key(eng::Key::Back); });
}

}  // namespace game
