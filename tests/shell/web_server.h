// A web server on the loopback address, which lives as long as a test and may behave badly.
#pragma once
#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

#include <map>
#include <stdexcept>
#include <string>
#include <thread>

// Answers HTTP requests on a thread of its own, one guest after another, with the page given for
// the path, a redirect or a 404. The constructor opens the port and fills in address before the
// thread starts, and the destructor ends the thread before it closes the socket. A page's comes
// decides how its body goes out: whole, by half, or over and over.
class WebServer {
public:
    struct Page {
        std::string body;
        // It breaks off or stalls in the middle. What goes on and on doesn't tell its length.
        enum { Whole, BreaksOff, Stalls, GoesOnAndOn } comes = Whole;
        std::string movedTo{};
    };

    explicit WebServer(std::map<std::string, Page> pages) : pages_(std::move(pages)) {
        // No port is set, so the system picks a free one, and getsockname brings it back for the
        // address.
        sockaddr_in place{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
        socklen_t size = sizeof place;
        auto* any = reinterpret_cast<sockaddr*>(&place);
        if (bind(door_, any, size) || listen(door_, 4) || getsockname(door_, any, &size))
            throw std::runtime_error("no port to listen on");
        address = "http://127.0.0.1:" + std::to_string(ntohs(place.sin_port));
        thread_ = std::thread([this] {
            for (int guest; (guest = accept(door_, nullptr, nullptr)) >= 0; close(guest)) serve(guest);
        });
    }
    ~WebServer() {
        // The thread may be blocked in accept; shutdown makes that fail, which ends the loop so
        // that join can return.
        shutdown(door_, SHUT_RDWR);
        thread_.join();
        close(door_);
    }
    std::string address;

private:
    void serve(int guest) const {
        std::string request;
        for (char c; !request.ends_with("\r\n\r\n") && recv(guest, &c, 1, 0) == 1;) request += c;
        const auto say = [guest](const std::string& text) {
            // MSG_NOSIGNAL turns a guest who has left into a failed send instead of a signal that
            // would end the process.
            return send(guest, text.data(), text.size(), MSG_NOSIGNAL) > 0;
        };
        // GET /a.zip HTTP/1.1 looks up a.zip: the name starts after 5 characters and runs to the
        // next blank.
        const auto found = request.starts_with("GET /")
                               ? pages_.find(request.substr(5, request.find(' ', 5) - 5))
                               : pages_.end();
        if (found == pages_.end()) return void(say("HTTP/1.0 404 Not Found\r\n\r\n"));

        const auto& [body, comes, movedTo] = found->second;
        if (!movedTo.empty()) return void(say("HTTP/1.0 302 Found\r\nLocation: " + movedTo + "\r\n\r\n"));
        if (comes == Page::GoesOnAndOn) {
            say("HTTP/1.0 200 OK\r\n\r\n");
            while (say(body)) std::this_thread::sleep_for(std::chrono::milliseconds(10));
            return;
        }
        // The full length is announced even if half the body follows, so the guest can tell that
        // something is missing.
        say("HTTP/1.0 200 OK\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n");
        say(comes == Page::Whole ? body : body.substr(0, body.size() / 2));
        if (char c; comes == Page::Stalls) recv(guest, &c, 1, 0);  // until the guest leaves
    }

    const std::map<std::string, Page> pages_;
    const int door_ = socket(AF_INET, SOCK_STREAM, 0);
    std::thread thread_;
};
