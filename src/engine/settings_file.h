// The file that keeps the settings between runs, and its repair.
#pragma once
#include <sqlite3.h>

#include <cstdint>
#include <filesystem>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>
#include <variant>
#include <vector>

namespace eng {

int whole(double number);  // as near as an int comes

// A small database. Beside it lie ".good", the copy made when it was last found sound at a start, and
// ".damaged-1" and so on, which are never deleted. Names and values have a table each: a value that changes
// then touches few pages, however long the names are.
class SettingsFile {
public:
    using Value = std::variant<int, float, std::string>;
    struct Entry {
        Value value;
        int64_t row;
        bool named = false;    // the file knows its key
        bool changed = false;  // waits for the next commit
    };
    struct KeyHash {
        using is_transparent = void;
        size_t operator()(std::string_view key) const { return std::hash<std::string_view>{}(key); }
    };
    using Entries = std::unordered_map<std::string, Entry, KeyHash, std::equal_to<>>;  // one never moves

    SettingsFile(std::filesystem::path, Entries&);  // fills them. An empty path: in memory only
    int64_t newRow() { return ++lastRow_; }
    void change(Entries::value_type&);  // to be written with the next commit
    void commit();
    bool lasting() const { return database_ && !failing_; }

private:
    struct Closer {
        void operator()(sqlite3* database) const { sqlite3_close_v2(database); }
        void operator()(sqlite3_stmt* query) const { sqlite3_finalize(query); }
    };
    using Query = std::unique_ptr<sqlite3_stmt, Closer>;

    void close() { nameWriter_.reset(), valueWriter_.reset(), database_.reset(); }
    int open();  // these answer with the database's own error codes
    int run(const char* sql) { return sqlite3_exec(database_.get(), sql, nullptr, nullptr, nullptr); }
    int check();
    int load();
    int write();
    std::filesystem::path nameAside() const;
    void setAside();
    void keepGoodCopy();
    Query prepare(const char* sql) {
        sqlite3_stmt* query = nullptr;
        sqlite3_prepare_v2(database_.get(), sql, -1, &query, nullptr);
        return Query(query);
    }
    static std::string column(const Query&, int index);
    static Value valueIn(const Query&, int index);

    const std::filesystem::path file_, good_;
    Entries& entries_;
    std::unique_ptr<sqlite3, Closer> database_;  // none: in memory only
    Query nameWriter_, valueWriter_;
    std::vector<Entries::value_type*> changed_;
    int64_t lastRow_ = 0;
    bool failing_ = false;
};

}  // namespace eng
