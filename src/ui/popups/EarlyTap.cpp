#include "ui/popups/EarlyTap.h"

#include "stage/tap.h"
#include "ui/popups/PopupPile.h"

namespace quorbel {

namespace {
constexpr double RECOGNISED = 0.3;  // seconds: a touch before was meant for what the popup covers
}

void EarlyTap::build() { Stage::current()->addTouchListener({this, &EarlyTap::onTouch}); }

void EarlyTap::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Began && passed_ > RECOGNISED && touch.isOn(*dim_)) at_ = touch.global;
}

void EarlyTap::advanceTime(double seconds) {
  passed_ += seconds;
  const bool leaves = !dim_->stage() || dim_->name() == PopupPile::LEAVING;
  if (!leaves && !content_->touchable()) return;
  done_ = true;
  Stage& stage = *Stage::current();
  stage.removeTouchListener({this, &EarlyTap::onTouch});
  if (at_ && !leaves && cross_->contains(stage.touched(*at_))) tap(stage, *at_);
}

}  // namespace quorbel
