/*
 * Grows and fades a button in or out with a single tween. A new change, or stand(), cancels the
 * running one first, so that two never work on the same scale and alpha.
 */
#include "levels/map/MapBackButton.h"

namespace quorbel {

namespace {
constexpr double BEFORE = 1, CHANGE = 0.5, REACH = 1.4;  // seconds; the touch area in sizes of the picture
}

void MapBackButton::build() {
  CustomButton::build();
  const double width = _view->width(), height = _view->height();
  // Moved by half its size, the picture grows from its middle when the scale changes.
  _view->place(-width / 2, -height / 2);
  setHitArea({-width / 2, -height / 2, width * REACH, height * REACH});
  visible(false);
}

void MapBackButton::show() {
  if (visible()) return;
  stand(true);
  scale(0);
  alpha(0);
  change(1, BEFORE);
}

void MapBackButton::hide() {
  if (!visible()) return;
  change(0, 0);
  change_->onComplete = {this, [this] { visible(false); }};
}

void MapBackButton::stand(bool shown) {
  if (change_) change_->cancel();
  visible(shown);
  // Needed when hiding too: a cancelled tween leaves scale and alpha part of the way.
  scale(1);
  alpha(1);
}

void MapBackButton::change(double to, double delay) {
  if (change_) change_->cancel();
  change_ = motion_->tween(this, CHANGE, "easeOut");
  change_->delay(delay).scale(to).alpha(to);
}

}  // namespace quorbel
