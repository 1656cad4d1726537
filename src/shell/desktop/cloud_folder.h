// A folder that stands in for the cloud. Several computers may share it through a service that copies files
// and knows of no locks. So no file is ever changed: every write adds a copy of the document under a new
// name, and removes only those copies that its writer has taken in. What two write at once lies side by side.
#pragma once
#include <filesystem>
#include <functional>
#include <map>
#include <set>
#include <string>
#include <vector>

namespace game {

// Its files are USER/DOCUMENT.NUMBER.json. It throws when the folder can't be read or written.
class CloudFolder {
public:
    using Values = std::map<std::string, int>;
    using Copies = std::map<std::string, Values>;  // by file name
    using Wanted = std::function<bool(const std::string& fileName)>;

    explicit CloudFolder(std::filesystem::path root) : root_(std::move(root)) {}

    std::vector<std::string> users() const;
    // All copies, or the wanted ones. Damaged ones are passed over, and stay: they may still be arriving.
    Copies read(const std::string& user, const std::string& document, const Wanted& = {}) const;
    // Whole or not at all. Answers with the new copy's name.
    std::string write(const std::string& user, const std::string& document, const Values&,
                      const std::set<std::string>& replaced) const;

    static Values largest(const Copies&);  // key by key

private:
    std::filesystem::path root_;
};

}  // namespace game
