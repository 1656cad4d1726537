#include "engine/sdl/sdl_audio.h"

#include <SDL_mixer.h>
#include <fcntl.h>
#include <unistd.h>

#include <array>
#include <map>
#include <utility>

#include "engine/format.h"
#include "engine/sdl/stand_in_sounds.h"
#include "engine/stage.h"

namespace eng {
namespace {

constexpr int channels = 32, rate = 44100;
constexpr Uint32 shortSound = 3 * rate * 2 * sizeof(Sint16);  // bytes of three seconds

struct Free {
    void operator()(Mix_Chunk* sound) const { Mix_FreeChunk(sound); }
    void operator()(Mix_Music* music) const { Mix_FreeMusic(music); }
};

int volume(float part) { return int(std::clamp(part, 0.f, 1.f) * MIX_MAX_VOLUME); }

std::filesystem::path fileFor(const std::string& name) {
    const auto own = stage().files().find(name);
    return own.empty() ? standInSound(name) : own;
}

// Files are loaded once, also a stand-in that answers many names. A sound that is missing or damaged is
// silent from then on, and the log names it.
class SdlAudio : public Audio {
public:
    SdlAudio() { Mix_AllocateChannels(channels); }
    ~SdlAudio() override {
        Mix_HaltChannel(-1);
        Mix_HaltMusic();
        sounds_.clear();
        music_.reset();
        Mix_CloseAudio();
    }

    int effect(const std::string& file, bool loop) override {
        Mix_Chunk* sound = find(file);
        if (!sound) return 0;
        if (const int twin = loop ? 0 : justBegun(*sound)) return twin;
        const int channel = Mix_PlayChannel(-1, sound, loop ? -1 : 0);
        if (channel < 0) return 0;
        begun_[size_t(channel)] = stage().seconds();
        return ids_[size_t(channel)] = ++lastId_;
    }
    void stop(int id) override {
        const auto channel = std::ranges::find(ids_, id);
        if (id && channel != ids_.end()) Mix_HaltChannel(int(channel - ids_.begin()));
    }
    void pauseAll() override { Mix_Pause(-1); }
    void resumeAll() override { Mix_Resume(-1); }
    void stopAll() override { Mix_HaltChannel(-1); }
    void preload(const std::string& file) override { find(file); }
    void unload(const std::string& file) override {
        const auto found = sounds_.find(file);
        if (found != sounds_.end() && found->second) sounds_.erase(found);  // the last one halts its channels
    }
    void setEffectsVolume(float part) override { Mix_Volume(-1, volume(part)); }

    void music(const std::string& file) override {
        const auto path = fileFor(file);
        Mix_HaltMusic();
        music_.reset(path.empty() ? nullptr : Mix_LoadMUS(path.c_str()));
        if (music_)
            Mix_PlayMusic(music_.get(), -1);
        else if (std::exchange(silentMusic_, file) != file)
            complain(file, path.empty());
    }
    void pauseMusic() override { Mix_PauseMusic(); }
    void resumeMusic() override { Mix_ResumeMusic(); }
    void stopMusic() override { Mix_HaltMusic(); }
    void setMusicVolume(float part) override { Mix_VolumeMusic(volume(part)); }

private:
    // A short sound that begins twice in one frame would be one of twice the strength. Long ones stay apart,
    // for each is stopped at its own time.
    int justBegun(const Mix_Chunk& sound) const {
        for (int channel = 0; channel < channels && sound.alen < shortSound; ++channel)
            if (Mix_Playing(channel) && !Mix_Paused(channel) && Mix_GetChunk(channel) == &sound &&
                begun_[size_t(channel)] == stage().seconds())
                return ids_[size_t(channel)];
        return 0;
    }
    Mix_Chunk* find(const std::string& file) {
        auto [at, isNew] = sounds_.try_emplace(file);
        if (!isNew) return at->second.get();
        const auto path = fileFor(file);
        if (!path.empty()) at->second = load(path);
        if (!at->second) complain(file, path.empty());
        return at->second.get();
    }
    std::shared_ptr<Mix_Chunk> load(const std::filesystem::path& path) {
        auto sound = loaded_[path].lock();
        if (sound) return sound;
        // Closed here: the mixer would leave a file open that is too short.
        const std::unique_ptr<SDL_RWops, int (*)(SDL_RWops*)> file(SDL_RWFromFile(path.c_str(), "rb"),
                                                                   SDL_RWclose);
        if (file) loaded_[path] = sound = {Mix_LoadWAV_RW(file.get(), 0), Free()};
        return sound;
    }
    static void complain(const std::string& file, bool missing) {
        log("sound %s stays silent: %s", file.c_str(),
            missing ? "there is neither a file nor a row in sounds.tsv for it" : Mix_GetError());
    }

    std::map<std::string, std::shared_ptr<Mix_Chunk>> sounds_;  // by name
    std::map<std::filesystem::path, std::weak_ptr<Mix_Chunk>> loaded_;
    std::unique_ptr<Mix_Music, Free> music_;
    std::string silentMusic_;
    std::array<int, channels> ids_{};       // what plays, or played last, on each channel
    std::array<double, channels> begun_{};  // and since when
    int lastId_ = 0;
};

// On a machine without a sound card the system's sound library complains at length, and past our log.
bool openDevice() {
    const int terminal = dup(STDERR_FILENO), nowhere = open("/dev/null", O_WRONLY);
    if (!logShown) dup2(nowhere, STDERR_FILENO);
    const bool opened = Mix_OpenAudio(rate, AUDIO_S16SYS, 2, 1024) == 0;
    dup2(terminal, STDERR_FILENO);
    for (int file : {terminal, nowhere}) close(file);
    return opened;
}

}  // namespace

std::unique_ptr<Audio> openAudio() {
    if (openDevice()) return std::make_unique<SdlAudio>();
    log("no sound: %s", Mix_GetError());
    return std::make_unique<Audio>();
}

}  // namespace eng
