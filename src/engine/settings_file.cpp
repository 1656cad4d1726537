#include "engine/settings_file.h"

#include <unistd.h>

#include <algorithm>
#include <cmath>
#include <limits>
#include <utility>

#include "engine/format.h"

namespace eng {

namespace fs = std::filesystem;

int whole(double number) {
    using Int = std::numeric_limits<int>;
    return std::isnan(number) ? 0 : int(std::clamp(number, double(Int::min()), double(Int::max())));
}

static fs::path beside(fs::path file, std::string_view ending) { return file += ending; }

SettingsFile::SettingsFile(fs::path where, Entries& entries)
    : file_(std::move(where)), good_(beside(file_, ".good")), entries_(entries) {
    if (file_.empty()) return;
    // SQLITE_ERROR: a format that this database has never written
    const auto damaged = [](int error) {
        return error == SQLITE_CORRUPT || error == SQLITE_NOTADB || error == SQLITE_ERROR;
    };
    int error = open();
    for (int others = 2; damaged(error) && others > 0; --others) {  // the good copy, then a new file
        setAside();
        std::error_code missing;
        fs::rename(good_, file_, missing);
        log("%s: %s", file_.c_str(), missing ? "no good copy, beginning afresh" : "using the last good copy");
        error = open();
    }
    if (error == SQLITE_OK) {
        keepGoodCopy();
    } else {
        log("%s can't be used (%s): nothing will be kept", file_.c_str(), sqlite3_errstr(error));
        close();
    }
}

int SettingsFile::open() {
    // An empty file would pass for a new store, and an empty copy would then replace the good one.
    std::error_code missing;
    const bool lost = fs::file_size(file_, missing) == 0 || missing;
    if (lost && (fs::exists(good_, missing) || fs::is_directory(file_, missing))) return SQLITE_CORRUPT;

    sqlite3* opened = nullptr;
    int error = sqlite3_open_v2(file_.c_str(), &opened, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr);
    database_.reset(opened);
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

int SettingsFile::check() {
    const Query query = prepare("PRAGMA quick_check(1)");
    if (!query || sqlite3_step(query.get()) != SQLITE_ROW) return sqlite3_errcode(database_.get());
    return column(query, 0) == "ok" ? SQLITE_OK : SQLITE_CORRUPT;
}

std::string SettingsFile::column(const Query& row, int index) {
    const void* bytes = sqlite3_column_blob(row.get(), index);
    return bytes
               ? std::string(static_cast<const char*>(bytes), size_t(sqlite3_column_bytes(row.get(), index)))
               : std::string();
}

SettingsFile::Value SettingsFile::valueIn(const Query& row, int index) {
    switch (sqlite3_column_type(row.get(), index)) {
        case SQLITE_INTEGER: return whole(double(sqlite3_column_int64(row.get(), index)));
        case SQLITE_FLOAT: return float(sqlite3_column_double(row.get(), index));
        default: return column(row, index);
    }
}

int SettingsFile::load() {
    entries_.clear();
    // One whose tables were still in a log that got lost would pass for a new store, too.
    std::error_code missing;
    if (!prepare("SELECT 1 FROM names, settings") && fs::exists(good_, missing)) return SQLITE_CORRUPT;
    if (int error = run("CREATE TABLE IF NOT EXISTS names (id INTEGER PRIMARY KEY, name TEXT);"
                        "CREATE TABLE IF NOT EXISTS settings (id INTEGER PRIMARY KEY, value)"))
        return error;
    nameWriter_ = prepare("INSERT OR REPLACE INTO names (id, name) VALUES (?, ?)");
    valueWriter_ = prepare("INSERT OR REPLACE INTO settings (id, value) VALUES (?, ?)");
    const Query rows = prepare("SELECT id, name, value FROM names JOIN settings USING (id) ORDER BY id");
    if (!nameWriter_ || !valueWriter_ || !rows) return SQLITE_CORRUPT;  // somebody else's tables
    int64_t pairs = 0;
    for (; sqlite3_step(rows.get()) == SQLITE_ROW; ++pairs) {
        lastRow_ = sqlite3_column_int64(rows.get(), 0);
        entries_.insert_or_assign(column(rows, 1), Entry{valueIn(rows, 2), lastRow_, true});
    }
    if (const int error = sqlite3_errcode(database_.get()); error != SQLITE_DONE) return error;
    // Every name has its value, and a file that may be written isn't marked as one that may not.
    const Query rest = prepare("SELECT (SELECT count(*) FROM names) + (SELECT count(*) FROM settings)");
    const bool whole =
        rest && sqlite3_step(rest.get()) == SQLITE_ROW && sqlite3_column_int64(rest.get(), 0) == 2 * pairs;
    const bool locked =
        sqlite3_db_readonly(database_.get(), "main") == 1 && ::access(file_.c_str(), W_OK) == 0;
    return whole && !locked ? SQLITE_OK : SQLITE_CORRUPT;
}

fs::path SettingsFile::nameAside() const {
    for (int number = 1;; ++number) {
        const fs::path name = beside(file_, ".damaged-" + std::to_string(number));
        if (!fs::exists(name) && !fs::exists(beside(name, "-wal"))) return name;
    }
}

void SettingsFile::setAside() {
    if (database_) sqlite3_db_config(database_.get(), SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);
    close();
    const fs::path name = nameAside();
    std::error_code missing;
    for (const char* part : {"", "-wal", "-shm"})
        fs::rename(beside(file_, part), beside(name, part), missing);
    log("%s is damaged or gone: what is left of it is now %s", file_.c_str(), name.filename().c_str());
}

void SettingsFile::keepGoodCopy() {
    const fs::path fresh = beside(good_, ".new");
    std::error_code failed;
    fs::remove(fresh, failed);
    const Query copy = prepare("VACUUM INTO ?");
    sqlite3_bind_text(copy.get(), 1, fresh.c_str(), -1, SQLITE_STATIC);
    if (sqlite3_step(copy.get()) == SQLITE_DONE)
        fs::rename(fresh, good_, failed);
    else
        failed = std::make_error_code(std::errc::io_error);
    if (failed) log("%s: no good copy could be made", file_.c_str());
}

static void bind(sqlite3_stmt* query, int place, int value) { sqlite3_bind_int(query, place, value); }
static void bind(sqlite3_stmt* query, int place, float value) { sqlite3_bind_double(query, place, value); }
static void bind(sqlite3_stmt* query, int place, const std::string& text) {
    sqlite3_bind_text(query, place, text.data(), int(text.size()), SQLITE_STATIC);
}

int SettingsFile::write() {
    const auto put = [](const Query& writer, int64_t row, const auto& value) {
        sqlite3_bind_int64(writer.get(), 1, row);
        bind(writer.get(), 2, value);
        sqlite3_step(writer.get());
        return sqlite3_reset(writer.get());
    };
    int error = run("BEGIN");
    for (const auto* one : changed_) {
        const auto& [name, entry] = *one;
        const auto putValue = [&](const auto& value) { return put(valueWriter_, entry.row, value); };
        if (!error && !entry.named) error = put(nameWriter_, entry.row, name);
        if (!error) error = std::visit(putValue, entry.value);
    }
    return error ? error : run("COMMIT");
}

void SettingsFile::change(Entries::value_type& entry) {
    if (database_ && !std::exchange(entry.second.changed, true)) changed_.push_back(&entry);
}

// What can't be written now, on a full disk perhaps, is tried again with the next frame.
void SettingsFile::commit() {
    if (changed_.empty()) return;
    const int error = write();
    if (error && !failing_) log("%s can't be written: %s", file_.c_str(), sqlite3_errstr(error));
    failing_ = error != SQLITE_OK;
    if (failing_) {
        run("ROLLBACK");
        return;
    }
    for (auto* one : changed_) one->second.named = true, one->second.changed = false;
    changed_.clear();
}

}  // namespace eng
