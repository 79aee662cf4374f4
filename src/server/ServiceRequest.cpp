/*
 * Carries one HTTP call from its address to its answer. The constructor prepares the request,
 * send() starts it, and onReply() has parse() turn the reply into a map for the callback before
 * events are dispatched. `completed_` is shared by refuse(), cancel() and onReply(), so that a
 * request ends only once. Without a base address no transfer starts, and refuse() answers instead.
 */
#include "server/ServiceRequest.h"

#include "core/Config.h"
#include "core/Logger.h"
#include "device/EventLoop.h"
#include "server/ErrorMessagesEnum.h"

namespace quorbel {

namespace {

constexpr const char* TAG = "[ServiceRequest]";
constexpr std::size_t SHOWN_LENGTH = 250;
// In bytes. Read as JSON a reply takes some sixty times as much memory.
constexpr std::size_t LONGEST = 2 << 20, LONGEST_CONTENT = 32 << 20;

const std::string& baseAddress() {
  // Read once, at the first use; a later change of the setting has no effect here.
  static const std::string address = Config::apiURL();
  return address;
}

Value failure(const Value& error) { return Value::Map{{"error", error}}; }

}  // namespace

ServiceRequest::ServiceRequest(std::string path, std::string token, const Value& data,
                               const std::string& method, Reply callback, int idleTimeout)
    : api_(std::move(path)), token_(std::move(token)), callback_(std::move(callback)) {
  request_.method = method;
  request_.address = baseAddress() + api_;
  request_.idleTimeout = idleTimeout;
  request_.sizeLimit = api_.starts_with("updates/") ? LONGEST_CONTENT : LONGEST;
  request_.contentType = data.isNull() ? "plain/text" : "application/json";
  if (method == "GET") {
    // GET carries data and token together in the query. Other methods put the token in the address
    // and the data, as JSON, in the body.
    auto fields = data.map();
    if (!token_.empty()) fields["token"] = token_;
    request_.address += Http::query(fields);
  } else {
    if (!token_.empty()) request_.address += "?token=" + token_;
    if (!data.isNull()) request_.body = data.json();
  }
}

void ServiceRequest::send() {
  if (baseAddress().empty()) {
    // The captured pointer keeps the request alive until refuse() has run.
    return EventLoop::post([self = sharedOf(this)] { self->refuse(); });
  }
  Logger::log(TAG, request_.method, request_.address, request_.body);
  transfer_ = Http::send(request_, {this, &ServiceRequest::onReply});
}

// This build has no server: that is nothing to talk about.
void ServiceRequest::refuse() {
  if (std::exchange(completed_, true)) return;
  std::exchange(callback_, nullptr)(failure(ErrorMessagesEnum::WRONG_CONNECTION));
  dispatchEvent(SERVICE_COMPLETE);
}

void ServiceRequest::cancel() {
  if (!completed_ && transfer_) transfer_->close();
  completed_ = true;
}

void ServiceRequest::onReply(const HttpReply& reply) {
  if (completed_) return;
  const auto self = shared_from_this();  // the callback may drop this request
  completed_ = true;
  Logger::log(TAG, api_, "status", reply.status);
  const auto callback = std::exchange(callback_, nullptr);
  bool refused = false;
  if (callback) {
    const Value answer = parse(reply);
    refused = answer["error"]["message"].text().find(ErrorMessagesEnum::WRONG_TOKEN) != std::string::npos;
    callback(answer);
  }
  // The callback has had its answer by now. A refused token leads to two events, SERVICE_ERROR
  // first and SERVICE_COMPLETE after it.
  if (refused) {
    Logger::logToFile(TAG, "Token is expired!");
    dispatchEvent(SERVICE_ERROR, std::string(ErrorMessagesEnum::WRONG_TOKEN));
  }
  const bool isLong = reply.body.size() > SHOWN_LENGTH;
  Logger::log(TAG, api_, reply.body.substr(0, SHOWN_LENGTH) + (isLong ? "..." : ""));
  dispatchEvent(SERVICE_COMPLETE);
}

// Errors of the server are JSON like everything else. Those of a proxy on the way aren't its answer, whatever
// they look like.
Value ServiceRequest::parse(const HttpReply& reply) const {
  if (!reply.ok) {
    Logger::logToFile(TAG, api_, reply.error);
    return failure(ErrorMessagesEnum::WRONG_CONNECTION);
  }
  std::string error;
  const Value answer = Value::parse(reply.body, &error);
  // Below status 300 any map will do; from 300 on it must hold `error`. So a 500 with an `error`
  // map is passed on, while a 502 with some other map becomes WRONG_CONNECTION.
  if (answer.isMap() && (reply.status < 300 || answer.has("error"))) return answer;
  Logger::logToFile(TAG, api_, error, reply.body);
  if (reply.status >= 300) return failure(ErrorMessagesEnum::WRONG_CONNECTION);
  // Only a status below 300 gets here, with a body that isn't a map: the plain text "busy" becomes
  // the message "busy", and an empty body becomes ERROR_OCCURED.
  return failure(Value::Map{{"message", reply.body.empty() ? ErrorMessagesEnum::ERROR_OCCURED : reply.body},
                            {"notJson", true}});  // so it isn't the server's own
}

}  // namespace quorbel
