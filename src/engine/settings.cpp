// The settings live in memory; a small database file keeps them between runs.
#include "engine/settings.h"

#include <sqlite3.h>
#include <unistd.h>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <limits>
#include <unordered_map>
#include <utility>
#include <variant>
#include <vector>

#include "engine/format.h"

namespace eng {

namespace fs = std::filesystem;

namespace {

using Value = std::variant<int, float, std::string>;

template <class Number>
Number numberIn(std::string_view text) {
    Number read = 0;
    std::from_chars(text.data(), text.data() + text.size(), read);
    return read;
}

int whole(double number) {
    using Int = std::numeric_limits<int>;
    return std::isnan(number) ? 0 : int(std::clamp(number, double(Int::min()), double(Int::max())));
}

template <class... Cases>
struct Match : Cases... {
    using Cases::operator()...;
};
template <class... Cases>
Match(Cases...) -> Match<Cases...>;

constexpr Match asInt{[](int value) { return value; }, [](float value) { return whole(value); },
                      [](const std::string& text) { return whole(numberIn<double>(text)); }};
constexpr Match asFloat{[](int value) { return float(value); }, [](float value) { return value; },
                        [](const std::string& text) { return numberIn<float>(text); }};
constexpr Match asText{[](const std::string& text) { return text; },
                       [](auto number) {
                           char digits[32];
                           return std::string(digits, std::to_chars(digits, std::end(digits), number).ptr);
                       }};

struct Closer {
    void operator()(sqlite3* database) const { sqlite3_close_v2(database); }
    void operator()(sqlite3_stmt* query) const { sqlite3_finalize(query); }
};
using Query = std::unique_ptr<sqlite3_stmt, Closer>;

std::string column(const Query& row, int index) {
    const void* bytes = sqlite3_column_blob(row.get(), index);
    return bytes
               ? std::string(static_cast<const char*>(bytes), size_t(sqlite3_column_bytes(row.get(), index)))
               : std::string();
}

void bind(const Query& query, int place, int value) { sqlite3_bind_int(query.get(), place, value); }
void bind(const Query& query, int place, float value) { sqlite3_bind_double(query.get(), place, value); }
void bind(const Query& query, int place, const std::string& text) {
    sqlite3_bind_text(query.get(), place, text.data(), int(text.size()), SQLITE_STATIC);
}

Value valueIn(const Query& row, int index) {
    switch (sqlite3_column_type(row.get(), index)) {
        case SQLITE_INTEGER: return whole(double(sqlite3_column_int64(row.get(), index)));
        case SQLITE_FLOAT: return float(sqlite3_column_double(row.get(), index));
        default: return column(row, index);
    }
}

struct KeyHash {
    using is_transparent = void;
    size_t operator()(std::string_view key) const { return std::hash<std::string_view>{}(key); }
};

fs::path beside(fs::path file, std::string_view ending) { return file += ending; }

}  // namespace

// Beside the file itself lie ".good", the copy made when it was last found sound at a start, and
// ".damaged-1" and so on, which are never deleted. Names and values have a table each: a value that changes
// then touches few pages, however long the names are.
struct Settings::Store {
    struct Entry {
        Value value;
        int64_t row;
        bool named = false;    // the file knows its key
        bool changed = false;  // waits for the next commit
    };

    explicit Store(fs::path);
    void close() { nameWriter.reset(), valueWriter.reset(), database.reset(); }
    int open();  // these answer with the database's own error codes
    int run(const char* sql) { return sqlite3_exec(database.get(), sql, nullptr, nullptr, nullptr); }
    int check();
    int load();
    int write();
    fs::path nameAside() const;
    void setAside();
    void keepGoodCopy();
    void set(std::string_view key, Value);
    void commit();
    template <class As, class Result>
    Result get(std::string_view key, const As& as, Result missing) const {
        const auto found = entries.find(key);
        return found == entries.end() ? missing : std::visit(as, found->second.value);
    }
    Query prepare(const char* sql) {
        sqlite3_stmt* query = nullptr;
        sqlite3_prepare_v2(database.get(), sql, -1, &query, nullptr);
        return Query(query);
    }

    fs::path file, good;
    std::unique_ptr<sqlite3, Closer> database;  // none: in memory only
    Query nameWriter, valueWriter;
    std::unordered_map<std::string, Entry, KeyHash, std::equal_to<>> entries;
    std::vector<decltype(entries)::value_type*> changed;  // an entry never moves
    int64_t lastRow = 0;
    bool failing = false;
};

Settings::Store::Store(fs::path where) : file(std::move(where)), good(beside(file, ".good")) {
    if (file.empty()) return;
    // SQLITE_ERROR: a format that this database has never written
    const auto damaged = [](int error) {
        return error == SQLITE_CORRUPT || error == SQLITE_NOTADB || error == SQLITE_ERROR;
    };
    int error = open();
    for (int others = 2; damaged(error) && others > 0; --others) {  // the good copy, then a new file
        setAside();
        std::error_code missing;
        fs::rename(good, file, missing);
        log("%s: %s", file.c_str(), missing ? "no good copy, beginning afresh" : "using the last good copy");
        error = open();
    }
    if (error == SQLITE_OK) {
        keepGoodCopy();
    } else {
        log("%s can't be used (%s): nothing will be kept", file.c_str(), sqlite3_errstr(error));
        close();
    }
}

int Settings::Store::open() {
    // An empty file would pass for a new store, and an empty copy would then replace the good one.
    std::error_code missing;
    const bool lost = fs::file_size(file, missing) == 0 || missing;
    if (lost && (fs::exists(good, missing) || fs::is_directory(file, missing))) return SQLITE_CORRUPT;

    sqlite3* opened = nullptr;
    int error = sqlite3_open_v2(file.c_str(), &opened, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr);
    database.reset(opened);
    // Two games at once would overwrite each other's rows: the second one is locked out.
    if (!error)
        error =
            run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
    if (!error) error = check();
    // After a kill, all that was played may still be in the log. Should that get lost, the file by itself
    // must not be older than the good copy that it is about to replace.
    if (!error) run("PRAGMA wal_checkpoint");
    if (!error) error = load();
    return error & 0xff;
}

int Settings::Store::check() {
    const Query query = prepare("PRAGMA quick_check(1)");
    if (!query || sqlite3_step(query.get()) != SQLITE_ROW) return sqlite3_errcode(database.get());
    return column(query, 0) == "ok" ? SQLITE_OK : SQLITE_CORRUPT;
}

int Settings::Store::load() {
    entries.clear();
    // One whose tables were still in a log that got lost would pass for a new store, too.
    std::error_code missing;
    if (!prepare("SELECT 1 FROM names, settings") && fs::exists(good, missing)) return SQLITE_CORRUPT;
    if (int error = run("CREATE TABLE IF NOT EXISTS names (id INTEGER PRIMARY KEY, name TEXT);"
                        "CREATE TABLE IF NOT EXISTS settings (id INTEGER PRIMARY KEY, value)"))
        return error;
    nameWriter = prepare("INSERT OR REPLACE INTO names (id, name) VALUES (?, ?)");
    valueWriter = prepare("INSERT OR REPLACE INTO settings (id, value) VALUES (?, ?)");
    const Query rows = prepare("SELECT id, name, value FROM names JOIN settings USING (id) ORDER BY id");
    if (!nameWriter || !valueWriter || !rows) return SQLITE_CORRUPT;  // somebody else's tables
    int64_t pairs = 0;
    for (; sqlite3_step(rows.get()) == SQLITE_ROW; ++pairs) {
        lastRow = sqlite3_column_int64(rows.get(), 0);
        entries.insert_or_assign(column(rows, 1), Entry{valueIn(rows, 2), lastRow, true});
    }
    if (const int error = sqlite3_errcode(database.get()); error != SQLITE_DONE) return error;
    // Every name has its value, and a file that may be written isn't marked as one that may not.
    const Query rest = prepare("SELECT (SELECT count(*) FROM names) + (SELECT count(*) FROM settings)");
    const bool whole =
        rest && sqlite3_step(rest.get()) == SQLITE_ROW && sqlite3_column_int64(rest.get(), 0) == 2 * pairs;
    const bool locked = sqlite3_db_readonly(database.get(), "main") == 1 && ::access(file.c_str(), W_OK) == 0;
    return whole && !locked ? SQLITE_OK : SQLITE_CORRUPT;
}

fs::path Settings::Store::nameAside() const {
    for (int number = 1;; ++number) {
        const fs::path name = beside(file, ".damaged-" + std::to_string(number));
        if (!fs::exists(name) && !fs::exists(beside(name, "-wal"))) return name;
    }
}

void Settings::Store::setAside() {
    if (database) sqlite3_db_config(database.get(), SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);
    close();
    const fs::path name = nameAside();
    std::error_code missing;
    for (const char* part : {"", "-wal", "-shm"}) fs::rename(beside(file, part), beside(name, part), missing);
    log("%s is damaged or gone: what is left of it is now %s", file.c_str(), name.filename().c_str());
}

void Settings::Store::keepGoodCopy() {
    const fs::path fresh = beside(good, ".new");
    std::error_code failed;
    fs::remove(fresh, failed);
    const Query copy = prepare("VACUUM INTO ?");
    sqlite3_bind_text(copy.get(), 1, fresh.c_str(), -1, SQLITE_STATIC);
    if (sqlite3_step(copy.get()) == SQLITE_DONE)
        fs::rename(fresh, good, failed);
    else
        failed = std::make_error_code(std::errc::io_error);
    if (failed) log("%s: no good copy could be made", file.c_str());
}

void Settings::Store::set(std::string_view key, Value value) {
    auto found = entries.find(key);
    if (found == entries.end())
        found = entries.emplace(key, Entry{{}, ++lastRow}).first;
    else if (found->second.value == value)
        return;
    Entry& entry = found->second;
    entry.value = std::move(value);
    if (database && !std::exchange(entry.changed, true)) changed.push_back(&*found);
}

int Settings::Store::write() {
    const auto put = [](const Query& writer, int64_t row, const auto& value) {
        sqlite3_bind_int64(writer.get(), 1, row);
        bind(writer, 2, value);
        sqlite3_step(writer.get());
        return sqlite3_reset(writer.get());
    };
    int error = run("BEGIN");
    for (const auto* one : changed) {
        const auto& [name, entry] = *one;
        const auto putValue = [&](const auto& value) { return put(valueWriter, entry.row, value); };
        if (!error && !entry.named) error = put(nameWriter, entry.row, name);
        if (!error) error = std::visit(putValue, entry.value);
    }
    return error ? error : run("COMMIT");
}

// What can't be written now, on a full disk perhaps, is tried again with the next frame.
void Settings::Store::commit() {
    if (changed.empty()) return;
    const int error = write();
    if (error && !failing) log("%s can't be written: %s", file.c_str(), sqlite3_errstr(error));
    failing = error != SQLITE_OK;
    if (failing) {
        run("ROLLBACK");
        return;
    }
    for (auto* one : changed) one->second.named = true, one->second.changed = false;
    changed.clear();
}

Settings::Settings(const fs::path& file) : store_(std::make_unique<Store>(file)) {}
Settings::~Settings() { commit(); }

int Settings::getInt(std::string_view key, int missing) const { return store_->get(key, asInt, missing); }
bool Settings::getBool(std::string_view key, bool missing) const {
    return store_->get(key, asInt, int(missing)) != 0;
}
float Settings::getFloat(std::string_view key, float missing) const {
    return store_->get(key, asFloat, missing);
}
std::string Settings::getString(std::string_view key, std::string_view missing) const {
    return store_->get(key, asText, std::string(missing));
}
void Settings::setInt(std::string_view key, int value) { store_->set(key, value); }
void Settings::setBool(std::string_view key, bool value) { store_->set(key, int(value)); }
void Settings::setFloat(std::string_view key, float value) { store_->set(key, value); }
void Settings::setString(std::string_view key, std::string_view value) {
    store_->set(key, std::string(value));
}
bool Settings::has(std::string_view key) const { return store_->entries.contains(key); }
void Settings::commit() { store_->commit(); }
bool Settings::lasting() const { return store_->database && !store_->failing; }

}  // namespace eng
