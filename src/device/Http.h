#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"
#include "device/Value.h"

namespace quorbel {

struct HttpRequest {
  std::string method = "GET";
  std::string address;
  std::string body;
  std::string contentType = "application/json";
  int idleTimeout = 15000;           // milliseconds without any progress
  std::size_t sizeLimit = 32 << 20;  // bytes of reply
  bool followsRedirects = false;     // to any host, so never for a request that holds a secret
};

struct HttpReply {
  bool ok = false;  // a reply arrived, whatever its status
  int status = 0;
  std::string body;
  std::string error;  // why there is no reply; never holds the address
};

// One HTTP request. `done` is called once, between two frames, and never after close(). Keep the returned
// object only if you may want to close it.
class Http : public Object {
 public:
  static std::shared_ptr<Http> send(const HttpRequest& request, Callback<const HttpReply&> done);
  ~Http() override;
  void close();
  static void closeAll();  // when the program ends

  static std::string encode(std::string_view text);    // escapes a text for use in a query
  static std::string query(const Value::Map& fields);  // "?a=1&b=2"; empty without fields

 private:
  friend class HttpQueue;
  Callback<const HttpReply&> done_;
  void* transfer_ = nullptr;
};

}  // namespace quorbel
