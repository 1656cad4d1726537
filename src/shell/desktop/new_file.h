// A file that nobody finds half written.
#pragma once
#include <cstdio>
#include <filesystem>
#include <string_view>

namespace game {

// Grows under a name of its own, and is removed again unless it is kept. Throws when the disk refuses.
class NewFile {
public:
    explicit NewFile(std::filesystem::path meanwhile);
    NewFile(const NewFile&) = delete;
    ~NewFile();

    void append(std::string_view bytes);
    size_t size() const { return size_; }
    const std::filesystem::path& finished();  // all is on the disk now, and can be read there
    void keepAs(const std::filesystem::path&);

private:
    [[noreturn]] void fail() const;
    std::filesystem::path path_;
    std::FILE* file_;
    size_t size_ = 0;
};

}  // namespace game
