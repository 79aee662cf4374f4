#include "server/InternetConectionCheckFlow.h"

#include <algorithm>
#include <cmath>

#include "server/CheckInternetConnectionCommand.h"

namespace quorbel {

namespace {
constexpr std::uint32_t SEEN_ON_ALL = 0xFFA81A;  // on paper and on a popup's floor
}

InternetConectionCheckFlow::InternetConectionCheckFlow(SpritePtr container, std::string url)
    : container_(std::move(container)), url_(std::move(url)), busy_(make<BusyIndicator>(SEEN_ON_ALL)) {}

void InternetConectionCheckFlow::busyViewport(const Rectangle& area) {
  busy_->scale(std::min(std::min(area.width, area.height) / BusyIndicator::SIZE, 1.0));
  busy_->place(area.x + std::floor(area.width / 2), area.y + std::floor(area.height / 2));
}

void InternetConectionCheckFlow::showBusy() {
  container_->addChild(busy_);
  busy_->animate(true);
}

void InternetConectionCheckFlow::run(Callback<> ok, Callback<> ko) {
  ok_ = std::move(ok);
  ko_ = std::move(ko);
  showBusy();
  const auto onAnswer = [this, run = ++runs_](const Value& result) {
    if (run == runs_) onResult(result);  // not of an earlier one
  };
  runCommand<CheckInternetConnectionCommand>(Callback<const Value&>{this, onAnswer}, url_);
}

void InternetConectionCheckFlow::stop() {
  busy_->animate(false);
  busy_->removeFromParent();
  ok_ = ko_ = nullptr;
}

void InternetConectionCheckFlow::onResult(const Value& result) {
  const auto next = result["status"].boolean() ? ok_ : ko_;
  stop();
  next();
}

}  // namespace quorbel
