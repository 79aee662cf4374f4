#include "credits/TapsCounterEasterEgg.h"

#include "core/SOEnum.h"
#include "device/Clock.h"

namespace quorbel {

namespace {
constexpr int COMPLETE = 1;
}

TapsCounterEasterEgg::TapsCounterEasterEgg(int period, int tapsCount, Callback<> complete,
                                           const std::string& key)
    : period_(period),
      tapsCount_(tapsCount),
      callback_(std::move(complete)),
      key_(key),
      store_(SOEnum::EASTER_SO_NAME) {
  complete_ = store_.load(key_)["status"].integer() == COMPLETE;
}

void TapsCounterEasterEgg::isActive(bool listens) {
  const auto target = target_.lock();
  if (!target) return;
  if (listens) {
    target->addTouchListener({this, &TapsCounterEasterEgg::onTouch});
  } else {
    target->removeTouchListener({this, &TapsCounterEasterEgg::onTouch});
  }
}

void TapsCounterEasterEgg::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Ended && !touch.isLost) execute();
}

void TapsCounterEasterEgg::execute() {
  if (complete_) return;
  const std::int64_t now = Clock::uptime();  // the player may turn the device's clock
  taps_.push_back(now);
  while (now - taps_.front() > period_) taps_.pop_front();
  if (int(taps_.size()) < tapsCount_) return;
  complete_ = true;
  store_.save(Value::Map{{"status", COMPLETE}}, key_);
  callback_();
}

void TapsCounterEasterEgg::dispose() {
  isActive(false);
  callback_ = {};
  taps_.clear();
}

}  // namespace quorbel
