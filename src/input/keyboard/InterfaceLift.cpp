/*
 * Climbs from a text field to its ancestor just below the root and glides that up until the field
 * clears the keyboard.
 */
#include "input/keyboard/InterfaceLift.h"

#include <algorithm>

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double GAP = 16;  // between field and keyboard
}

void InterfaceLift::showAbove(const DisplayObject& field, double edge) {
  const DisplayObject* top = &field;
  while (top->parent() != top->root()) top = top->parent();
  if (interface_.lock().get() != top) {
    lower();
    interface_ = sharedOf(const_cast<DisplayObject*>(top));
    restY_ = top->y();
  }
  // Reckoned from the resting place, as a glide may be under way: a bottom of 900 at y -100 with
  // rest 0 counts as 1000.
  const double bottom = field.bounds(nullptr).bottom() - top->y() + restY_;
  glideTo(restY_ + std::min(edge - GAP - bottom, 0.0));
}

void InterfaceLift::lower() { glideTo(restY_); }

void InterfaceLift::glideTo(double y) {
  if (glide_) glide_->cancel();
  const auto interface = interface_.lock();
  if (!interface || interface->y() == y) return;
  glide_ = Stage::current()->clock()->tween(interface.get(), SECONDS, EASING);
  glide_->y(y);
}

}  // namespace quorbel
