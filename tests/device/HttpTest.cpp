#include "device/Http.h"

#include <arpa/inet.h>
#include <dlfcn.h>
#include <netdb.h>
#include <sys/socket.h>
#include <unistd.h>

#include <atomic>
#include <chrono>
#include <thread>

#include "support/DeviceTest.h"
#include "waitFor.h"

using namespace quorbel;

namespace {
std::atomic<bool> isLookedUp = false;
}

// The name server of "silent.example" doesn't answer for five seconds.
extern "C" int getaddrinfo(const char* name, const char* service, const addrinfo* hints, addrinfo** found) {
  static const auto next = reinterpret_cast<decltype(&getaddrinfo)>(dlsym(RTLD_NEXT, "getaddrinfo"));
  if (!name || std::string(name) != "silent.example") return next(name, service, hints, found);
  isLookedUp = true;
  for (int i = 0; i < 500 && isLookedUp; ++i) std::this_thread::sleep_for(std::chrono::milliseconds(10));
  isLookedUp = false;
  return EAI_AGAIN;
}

namespace {

// Takes one connection and answers it with the given bytes, or stays silent.
class Server {
 public:
  explicit Server(std::string answer) : answer_(std::move(answer)) {
    sockaddr_in address{AF_INET, 0, {htonl(INADDR_LOOPBACK)}, {}};
    socklen_t size = sizeof address;
    socket_ = socket(AF_INET, SOCK_STREAM, 0);
    bind(socket_, reinterpret_cast<sockaddr*>(&address), size);
    listen(socket_, 4);
    getsockname(socket_, reinterpret_cast<sockaddr*>(&address), &size);
    url = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port)) + "/quiz?token=S3CRET";
    thread_ = std::thread([this] {
      const int client = client_ = accept(socket_, nullptr, nullptr);
      char request[4096];
      while (client >= 0 && recv(client, request, sizeof request, 0) > 0) {
        if (!answer_.empty()) send(client, answer_.data(), answer_.size(), MSG_NOSIGNAL);
        hasAnswered = true;
      }
    });
  }
  ~Server() {
    shutdown(socket_, SHUT_RDWR);
    shutdown(client_, SHUT_RDWR);
    thread_.join();
    close(client_);
    close(socket_);
  }
  std::string url;
  std::atomic<bool> hasAnswered = false;

 private:
  std::string answer_;
  int socket_;
  std::atomic<int> client_ = -1;
  std::thread thread_;
};

class HttpTest : public DeviceTest {
 protected:
  HttpReply ask(const std::string& url, bool followsRedirects = false, const Server* silent = nullptr,
                const std::string& method = "GET") {
    HttpReply got;
    bool answered = false;
    HttpRequest request;
    request.method = method;
    request.address = url;
    request.idleTimeout = 5000;
    request.followsRedirects = followsRedirects;
    auto owner = make<Listener>();
    Http::send(request, {owner.get(), [&](const HttpReply& reply) { got = reply, answered = true; }});
    // However busy the machine is, no time passes until the server has said what it will.
    if (silent) {
      for (int i = 0; i < 3; i += silent->hasAnswered) pass(0);
    } else {
      letAnswer();
    }
    for (frames_ = 0; !answered && frames_ < 200; ++frames_) pass(100);
    EXPECT_TRUE(answered);
    return got;
  }
  int frames_ = 0;
};

TEST_F(HttpTest, GivesStatusAndBodyOfAnyReply) {
  Server server("HTTP/1.1 503 Busy\r\nContent-Length: 5\r\n\r\nlater");
  const HttpReply reply = ask(server.url);
  EXPECT_TRUE(reply.ok);
  EXPECT_EQ(reply.status, 503);
  EXPECT_EQ(reply.body, "later");
}

// As `./run` starts it beside the game, in a school or an office.
TEST_F(HttpTest, AServerOnThisMachineIsReachedPastTheProxy) {
  Server server("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n");
  setenv("http_proxy", "http://127.0.0.1:1", 1);
  EXPECT_TRUE(ask(server.url).ok);
  unsetenv("http_proxy");
}

// What a request carries is for the server it was sent to.
TEST_F(HttpTest, OnlyWhoAsksForItIsSentOn) {
  for (const bool follows : {false, true}) {
    Server elsewhere("HTTP/1.1 200 OK\r\nContent-Length: 7\r\n\r\npicture");
    Server server("HTTP/1.1 307 Moved\r\nLocation: " + elsewhere.url + "\r\nContent-Length: 0\r\n\r\n");
    const HttpReply reply = ask(server.url, follows);
    EXPECT_EQ(reply.status, follows ? 200 : 307);
    EXPECT_EQ(reply.body, follows ? "picture" : "");
  }
}

TEST_F(HttpTest, FramesGoOnUntilASilentServerTimesOut) {
  for (const char* answer : {"", "HTTP/1.1 200 OK\r\nContent-Length: 50\r\n\r\nhalf"}) {
    Server server(answer);
    const HttpReply reply = ask(server.url, false, &server);
    EXPECT_FALSE(reply.ok);
    EXPECT_EQ(reply.error, "time-out");
    EXPECT_EQ(frames_, 51);  // of 100 ms: the first one beyond the 5 s
  }
}

// What is lost on a used connection is sent again by itself: a gift would be given twice.
TEST_F(HttpTest, OnlyQuestionsUseAConnectionAgain) {
  for (const char* method : {"GET", "POST", "PUT"}) {
    Server server("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n");  // of the first connection
    EXPECT_TRUE(ask(server.url).ok);
    const bool asks = method == std::string("GET");
    EXPECT_EQ(ask(server.url, false, asks ? nullptr : &server, method).ok, asks) << method;
  }
}

TEST_F(HttpTest, NobodyWaitsForASilentNameServer) {
  const auto request = Http::send({"GET", "http://silent.example/"}, nullptr);
  while (!isLookedUp) pass(0);
  request->close();
  EXPECT_TRUE(isLookedUp.exchange(false));  // still
}

TEST_F(HttpTest, FailsWithoutTellingTheAddress) {
  const HttpReply reply = ask("http://127.0.0.1:1/quiz?token=S3CRET");
  EXPECT_FALSE(reply.ok);
  EXPECT_NE(reply.error, "");
  EXPECT_EQ(reply.error.find("S3CRET"), std::string::npos);
}

TEST_F(HttpTest, ClosedOrWithoutOwnerNothingComes) {
  Server server("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n");
  auto owner = make<Listener>(), gone = make<Listener>();
  const auto closed = Http::send({"GET", server.url}, owner->notes<const HttpReply&>("closed"));
  Http::send({"GET", server.url}, gone->notes<const HttpReply&>("gone"));
  closed->close();
  gone = nullptr;
  for (int i = 0; i < 30; ++i) pass(16);
  EXPECT_TRUE(owner->log.empty());
}

}  // namespace
