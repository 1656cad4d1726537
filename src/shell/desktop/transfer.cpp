/*
 * Runs a download straight into a NewFile: into() checks the address, sets up libcurl and blocks
 * until it is done. Meanwhile the library calls received() with the data and progressed() in
 * between, and both share a Running. A problem noted there stops the transfer, and into() throws
 * it once the library has returned.
 */
#include "shell/desktop/transfer.h"

#include <curl/curl.h>

#include <chrono>
#include <memory>
#include <stdexcept>

namespace game {
namespace {

using Clock = std::chrono::steady_clock;

// People write the name of a folder as it is, but the library takes no blank.
std::string withoutBlanks(std::string address) {
    for (size_t at; (at = address.find(' ')) != address.npos;) address.replace(at, 1, "%20");
    return address;
}

// An address that can't be parsed gives an empty part, which matches no scheme or host below. The
// text is the library's, so it is copied before curl_free().
std::string partOf(const std::string& address, CURLUPart which) {
    const std::unique_ptr<CURLU, void (*)(CURLU*)> url(curl_url(), curl_url_cleanup);
    char* text = nullptr;
    if (curl_url_set(url.get(), CURLUPART_URL, withoutBlanks(address).c_str(), 0) ||
        curl_url_get(url.get(), which, &text, 0))
        return {};
    std::string part = text;
    curl_free(text);
    return part;
}

bool isThisComputer(const std::string& address) {
    const std::string host = partOf(address, CURLUPART_HOST);
    return host == "127.0.0.1" || host == "[::1]" || host == "localhost";
}

// What the library's callbacks share. No exception may pass through it.
struct Running {
    const Transfer& transfer;
    NewFile& file;
    Clock::time_point lastByte = Clock::now();
    std::string problem;
};

size_t received(char* bytes, size_t, size_t count, void* shared) {
    auto& running = *static_cast<Running*>(shared);
    running.lastByte = Clock::now();
    try {
        if (running.file.size() + count > running.transfer.largest)
            throw std::runtime_error("it is too large");
        running.file.append({bytes, count});
        return count;
    } catch (const std::exception& problem) {
        // The library gives up when the result isn't count, so the reason is kept here for into().
        running.problem = problem.what();
        return 0;
    }
}

int progressed(void* shared, curl_off_t all, curl_off_t come, curl_off_t, curl_off_t) {
    auto& running = *static_cast<Running*>(shared);
    // The wait starts when Running is made, so connecting counts too. With a patience of 30, a
    // byte every 20 seconds is enough to go on.
    if (Clock::now() - running.lastByte > std::chrono::duration<double>(running.transfer.patience))
        running.problem = "nothing comes any more";
    // Anything but 0 aborts. While the length is unknown, all is 0 and so is the share.
    return !running.problem.empty() || !running.transfer.goesOn(all > 0 ? double(come) / double(all) : 0);
}

}  // namespace

bool isSafeAddress(const std::string& address) {
    const std::string scheme = partOf(address, CURLUPART_SCHEME);
    return scheme == "https" || scheme == "file" || (scheme == "http" && isThisComputer(address));
}

void Transfer::into(NewFile& file) const {
    if (!isSafeAddress(address)) throw std::runtime_error("the address is not safe");
    const std::unique_ptr<CURL, void (*)(CURL*)> handle(curl_easy_init(), curl_easy_cleanup);
    CURL* curl = handle.get();
    Running running{*this, file};
    curl_easy_setopt(curl, CURLOPT_URL, withoutBlanks(address).c_str());
    // Else the page that comes with a 404 would be stored as the file.
    curl_easy_setopt(curl, CURLOPT_FAILONERROR, 1L);
    curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(curl, CURLOPT_MAXREDIRS, 5L);
    // Wherever the address began, a redirect may lead only to https.
    curl_easy_setopt(curl, CURLOPT_REDIR_PROTOCOLS_STR, "https");
    curl_easy_setopt(curl, CURLOPT_NOSIGNAL, 1L);
    if (isThisComputer(address)) curl_easy_setopt(curl, CURLOPT_NOPROXY, "*");
    curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, received);
    curl_easy_setopt(curl, CURLOPT_WRITEDATA, &running);
    curl_easy_setopt(curl, CURLOPT_XFERINFOFUNCTION, progressed);
    curl_easy_setopt(curl, CURLOPT_XFERINFODATA, &running);
    // Without this the library never calls progressed(), and neither patience nor goesOn would
    // count.
    curl_easy_setopt(curl, CURLOPT_NOPROGRESS, 0L);
    if (const CURLcode result = curl_easy_perform(curl); result != CURLE_OK)
        throw std::runtime_error(running.problem.empty() ? curl_easy_strerror(result) : running.problem);
}

}  // namespace game
