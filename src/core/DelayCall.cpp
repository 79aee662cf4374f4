#include "core/DelayCall.h"

#include "device/AppLife.h"
#include "device/EventLoop.h"

namespace quorbel {

void DelayCall::build() {
  timer_->onTimer = {this, &DelayCall::onTimer};
  AppLife::inst().addEventListener(AppLife::ACTIVATE, {this, &DelayCall::onActivate});
  AppLife::inst().addEventListener(AppLife::DEACTIVATE, {this, &DelayCall::onDeactivate});
}

void DelayCall::start() {
  reset();
  armed_ = true;
  timer_->start();
}

void DelayCall::reset() {
  armed_ = false;
  timer_->reset();
}

void DelayCall::stop() { timer_->stop(); }

void DelayCall::dispose() {
  reset();
  delayClouser = {};
  AppLife::inst().removeEventListener(AppLife::ACTIVATE, {this, &DelayCall::onActivate});
  AppLife::inst().removeEventListener(AppLife::DEACTIVATE, {this, &DelayCall::onDeactivate});
}

void DelayCall::onDeactivate() {
  if (armed_) stop();
}

void DelayCall::onActivate() {
  if (armed_) start();
}

void DelayCall::onTimer() {
  reset();
  const Callback<> call{this, [this] { delayClouser(); }};
  EventLoop::post([call] { call(); });  // between the next frames
}

}  // namespace quorbel
