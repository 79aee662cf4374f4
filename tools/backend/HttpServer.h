#pragma once

#include <atomic>
#include <functional>
#include <future>
#include <list>
#include <map>
#include <string>
#include <thread>

namespace quorbel {

// A small HTTP server on the loopback address. The handler is called from several threads at once.
class HttpServer {
 public:
  struct Request {
    std::string method, path;
    std::map<std::string, std::string> query;
    std::string body;
  };
  struct Response {
    int status = 200;
    std::string body;
    std::string type = "application/json";
    bool lost = false;  // the connection breaks before the answer
  };
  using Handler = std::function<Response(const Request&)>;

  HttpServer(int port, Handler handler);  // port 0: any free one; throws when it is taken
  ~HttpServer();
  int port() const { return port_; }

 private:
  void listen();
  void serve(int connection);

  Handler handler_;
  int socket_ = -1, port_ = 0;
  std::atomic<bool> ending_ = false;
  std::thread thread_;
  std::list<std::future<void>> connections_;
};

}  // namespace quorbel
