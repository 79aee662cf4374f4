#pragma once

#include "device/EventDispatcher.h"
#include "device/Http.h"

namespace quorbel {

// One call to the server. It calls back once, with a map that holds `data` or `error`. Keep the object until
// then.
class ServiceRequest : public EventDispatcher {
 public:
  using Reply = Callback<const Value&>;
  static constexpr int IDLE_TIMEOUT = 15000;  // milliseconds
  static constexpr const char* SERVICE_COMPLETE = "SERVICE_COMPLETE";
  static constexpr const char* SERVICE_ERROR = "SERVICE_ERROR";  // the server refused the token

  ServiceRequest(std::string path, std::string token, const Value& data = {},
                 const std::string& method = "POST", Reply callback = nullptr,
                 int idleTimeout = IDLE_TIMEOUT);

  void send();
  void cancel();  // then it never calls back
  const std::string& api() const { return api_; }
  const std::string& token() const { return token_; }
  int id = 0;

 private:
  void refuse();
  void onReply(const HttpReply& reply);
  Value parse(const HttpReply& reply) const;

  std::string api_, token_;
  HttpRequest request_;
  Reply callback_;
  std::shared_ptr<Http> transfer_;
  bool completed_ = false;
};

}  // namespace quorbel
