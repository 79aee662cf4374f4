#include "device/SocialNetwork.h"

#include "device/EventLoop.h"

namespace quorbel {

namespace {

const Value NOT_SUPPORTED = Value::Map{{"message", "not supported"}};

void refuse(const SocialNetwork::OnAnswer& done) {
  EventLoop::post([done] { done({{}, NOT_SUPPORTED}); });
}

}  // namespace

void SocialNetwork::init(const std::string&, OnAnswer done) {
  EventLoop::post([done] { done({}); });
}
void SocialNetwork::login(const std::vector<std::string>&, OnAnswer done) { refuse(done); }
void SocialNetwork::dialog(const std::string&, const Value&, OnAnswer done) { refuse(done); }
void SocialNetwork::graph(const std::string&, const Value&, OnReply done) {
  EventLoop::post([done] { done(Value::Map{{"error", NOT_SUPPORTED}}); });
}
std::string SocialNetwork::pictureOf(const std::string&, const std::string& path) const {
  return std::string("https://") + PICTURES + path;
}

}  // namespace quorbel
