#include "ui/buttons/TouchPress.h"

#include <cmath>

namespace quorbel {

namespace {
constexpr double DRAG = 20;
}

void TouchPress::listenTo(DisplayObject* target) {
  const DisplayObject::TouchListener listener{this, &TouchPress::onTouch};
  if (auto old = target_.lock()) old->removeTouchListener(listener);
  target_ = sharedOf(target);
  if (target) target->addTouchListener(listener);
}

void TouchPress::down(bool v) {
  down_ = v;
  if (v)
    pressed_();
  else
    released_();
}

void TouchPress::onTouch(const Touch& touch) {
  if (!enabled) return;
  if (touch.phase == TouchPhase::Began) {
    startY_ = touch.global.y;
    return down(true);
  }
  if (!down_) return;
  if (touch.phase == TouchPhase::Moved) {
    if (std::abs(touch.global.y - startY_) > DRAG) down(false);
    return;
  }
  const auto target = target_.lock();
  if (target->ownBounds().contains(touch.in(*target))) tapped_ = true;
  down(false);
}

}  // namespace quorbel
