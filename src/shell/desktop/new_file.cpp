/*
 * Writes to a temporary path and renames the result once it is on the disk. Each step that fails
 * throws with the system's error.
 */
#include "shell/desktop/new_file.h"

#include <unistd.h>

#include <cerrno>

namespace game {

NewFile::NewFile(std::filesystem::path meanwhile)
    : path_(std::move(meanwhile)), file_(std::fopen(path_.c_str(), "wb")) {
    if (!file_) fail();
}

NewFile::~NewFile() {
    std::fclose(file_);
    std::error_code keptElsewhere;
    // After keepAs nothing has this name any more, and that error is ignored.
    std::filesystem::remove(path_, keptElsewhere);
}

void NewFile::append(std::string_view bytes) {
    if (std::fwrite(bytes.data(), 1, bytes.size(), file_) != bytes.size()) fail();
    size_ += bytes.size();
}

const std::filesystem::path& NewFile::finished() {
    // fflush empties the program's buffer first, or fsync would miss those bytes.
    if (std::fflush(file_) != 0 || fsync(fileno(file_)) != 0) fail();
    return path_;
}

void NewFile::keepAs(const std::filesystem::path& name) { std::filesystem::rename(finished(), name); }

void NewFile::fail() const { throw std::system_error(errno, std::generic_category(), path_.string()); }

}  // namespace game
