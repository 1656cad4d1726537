/*
 * Unpacks a zip in two rounds. unpack() first has extract() write each listed file under its name
 * plus .part, then gives them their real names, so that renaming starts only once all files have
 * passed. A check that fails throws through require(), and the second round isn't reached.
 */
#include "shell/desktop/pack_zip.h"

#include <sys/stat.h>
#include <zip.h>

#include <algorithm>
#include <list>
#include <memory>
#include <stdexcept>

#include "shell/desktop/new_file.h"

namespace game {

static void require(bool sound, const std::string& otherwise) {
    if (!sound) throw std::runtime_error(otherwise);
}

// Only a zip made on Unix has a file mode in the upper 16 bits. There 0120777, a symbolic link, is
// refused, while a mode without a type passes.
static bool isPlainFile(zip_t* zip, zip_uint64_t entry) {
    zip_uint8_t system = 0;
    zip_uint32_t attributes = 0;
    if (zip_file_get_external_attributes(zip, entry, 0, &system, &attributes) != 0) return false;
    const auto type = attributes >> 16 & S_IFMT;
    return system != ZIP_OPSYS_UNIX || type == 0 || type == S_IFREG;
}

// What the zip says about sizes isn't believed. Its checksum is tested with the last read.
static void extract(zip_t* zip, const std::string& name, NewFile& file, size_t room) {
    const zip_int64_t index = zip_name_locate(zip, name.c_str(), ZIP_FL_ENC_RAW);
    require(index >= 0 && isPlainFile(zip, zip_uint64_t(index)), "the zip has no file " + name);
    const std::unique_ptr<zip_file_t, int (*)(zip_file_t*)> entry(
        zip_fopen_index(zip, zip_uint64_t(index), 0), zip_fclose);
    require(entry != nullptr, name + " can't be opened");

    std::string buffer(1 << 16, '\0');
    // 0 is the end and -1 an error, which counts as true here and so reaches the check.
    while (const zip_int64_t count = zip_fread(entry.get(), buffer.data(), buffer.size())) {
        require(count > 0, name + " is damaged");
        require(file.size() + size_t(count) <= room, name + " is too large");
        file.append({buffer.data(), size_t(count)});
    }
    file.finished();
}

void unpack(const std::filesystem::path& path, std::vector<std::string> files,
            const std::filesystem::path& folder) {
    const std::unique_ptr<zip_t, void (*)(zip_t*)> zip(zip_open(path.c_str(), ZIP_RDONLY, nullptr),
                                                       zip_discard);
    require(zip != nullptr, "it is no zip");
    // If the names differ, equal counts leave no place for an extra entry, as each name must be
    // found too.
    require(zip_get_num_entries(zip.get(), 0) == std::ssize(files),
            "the zip holds other files than the truck's");

    // A sheet comes last, when its pictures are in place.
    std::ranges::stable_partition(files, [](const std::string& name) { return !name.ends_with(".plist"); });
    std::list<NewFile> unpacked;
    size_t room = largestPack;
    for (const std::string& name : files) {
        NewFile& file = unpacked.emplace_back(folder / (name + ".part"));
        // After 100 MiB only 28 are left, so the next file may not use its full 64.
        extract(zip.get(), name, file, std::min(room, largestPackFile));
        room -= file.size();
    }
    for (auto name = files.begin(); NewFile & file : unpacked) file.keepAs(folder / *name++);
}

}  // namespace game
