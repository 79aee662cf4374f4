#include "ui/buttons/BaseButton.h"

#include <algorithm>

namespace quorbel {

void BaseButton::build() {
  Jelly::build();
  touchGroup(true);
  addTouchListener({this, &BaseButton::button_touchHandler});
  addEventListener(ADDED_TO_STAGE, {this, &BaseButton::addedToStageHandler});
  addEventListener(REMOVED_FROM_STAGE, {this, &BaseButton::removedFromStageHandler});
}

void BaseButton::addedToStageHandler() {
  if (animated()) startJellyAnimation();
}

void BaseButton::removedFromStageHandler() {
  if (animated()) stopJellyAnimation();
}

// What is drawn has room for a fingertip around it, wherever the hit area lies. The squash draws its edge
// away from under the finger.
Rectangle BaseButton::touchArea() const {
  constexpr double FINGERTIP = 88;
  const Rectangle shown = atRest();
  const double width = std::max(shown.width, FINGERTIP), height = std::max(shown.height, FINGERTIP);
  const Point middle = shown.centre();
  return ownBounds().united({middle.x - width / 2, middle.y - height / 2, width, height});
}

DisplayObject* BaseButton::hitNear(Point p) {
  return visible() && touchable() && touchArea().contains(p) ? this : nullptr;
}

// A screen may have begun to leave since the button was pressed: it no longer answers then.
bool BaseButton::endsInside(const Touch& touch) const {
  for (const DisplayObject* around = this; around; around = around->parent())
    if (!around->touchable()) return false;
  return touchArea().contains(touch.in(*this));
}

void BaseButton::button_touchHandler(const Touch& touch) {
  if (!enabled_) return;
  if (touch.phase == TouchPhase::Began) setDown();
  if (touch.phase != TouchPhase::Ended) return;
  if (endsInside(touch)) dispatchEvent(CLICK);
  if (!disposed()) setUp();  // a listener may have done away with the button
}

void BaseButton::dispose() {
  data_.clear();
  Jelly::dispose();
}

}  // namespace quorbel
