#include "server/CheckInternetConnectionCommand.h"

#include "core/Config.h"
#include "core/Constants.h"
#include "core/Logger.h"
#include "device/EventLoop.h"

namespace quorbel {

void CheckInternetConnectionCommand::execute(Callback<const Value&> callback, std::string url) {
  const auto self = sharedOf(this);
  callback_ = std::move(callback);
  if (url.empty()) url = Constants::GOOGLE_CHECK_URL();
  if (url.empty()) url = Config::server();
  if (url == Constants::ON_DEVICE) return EventLoop::post([self] { self->finish(true); });
  if (url.empty()) return EventLoop::post([self] { self->finish(false); });
  timer_ = make<Timer>(TIMEOUT);
  timer_->onComplete = {this, [self] { self->finish(false); }};
  timer_->start();
  const auto onReply = [self](const HttpReply& reply) {
    Logger::logToFile("[CheckConnection]", reply.status);
    self->finish(reply.ok);
  };
  probe_ = Http::send({"HEAD", url}, {this, onReply});
}

void CheckInternetConnectionCommand::finish(bool reachable) {
  if (timer_) timer_->stop();
  if (probe_) probe_->close();
  timer_ = nullptr;
  probe_ = nullptr;
  std::exchange(callback_, nullptr)(Value::Map{{"status", reachable}});
}

}  // namespace quorbel
