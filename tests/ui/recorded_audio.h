// Ears for tests: what was played, what still plays, what was loaded ahead.
#pragma once
#include <map>

#include "ui/engine.h"

// Plays nothing and only notes what it is asked to do. Pausing all effects sets a flag and leaves
// the list of playing ones as it is.
struct RecordedAudio : eng::Audio {
    std::vector<std::string> played, loaded;
    // Keyed by the number that effect returned. An entry leaves only through stop, because no
    // sound runs out here by itself.
    std::map<int, std::string> playing;
    std::string tune;
    bool tunePaused = false, effectsPaused = false;
    float tuneVolume = 1, effectsVolume = 1;
    std::string musicHeard() const { return tunePaused || tuneVolume == 0 ? "" : tune; }

    int effect(const std::string& file, bool) override {
        // The number is the count of effects so far. It starts at 1 and is never used twice, since
        // played only grows.
        played.push_back(file);
        playing[int(played.size())] = file;
        return int(played.size());
    }
    void stop(int id) override { playing.erase(id); }
    void pauseAll() override { effectsPaused = true; }
    void resumeAll() override { effectsPaused = false; }
    void preload(const std::string& file) override { loaded.push_back(file); }
    void music(const std::string& file) override { tune = file, tunePaused = false; }
    void pauseMusic() override { tunePaused = true; }
    void resumeMusic() override { tunePaused = false; }
    void setEffectsVolume(float volume) override { effectsVolume = volume; }
    void setMusicVolume(float volume) override { tuneVolume = volume; }

    // Belongs to the stage, and lives as long.
    static RecordedAudio& on(eng::Stage& stage) {
        auto audio = std::make_unique<RecordedAudio>();
        // Taken before the move: the stage becomes the owner, but the object stays where it is, so
        // the reference holds.
        auto& recorded = *audio;
        stage.setAudio(std::move(audio));
        return recorded;
    }
};
