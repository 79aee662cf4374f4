/*
 * Turns a ring of dots in steps of an eighth of a circle. build() lays out the dots and has the
 * frame listener switched on and off as the ring enters and leaves the stage.
 */
#include "ui/BusyIndicator.h"

#include <cmath>

namespace quorbel {

void BusyIndicator::build() {
  for (std::size_t i = 0; i < dots_.size(); ++i) {
    const double place = double(i), angle = place * ICON_ANGLE;
    // Size and opacity grow around the ring, from 0.52 and 0.2 at the first dot to 0.94 and 0.97
    // at the eighth.
    auto& dot = dots_[i] = picture("icon_loading_point", 0.52 + 0.06 * place);
    dot->centrePivot();
    dot->color(color_);
    dot->place(radius_ * std::cos(angle), radius_ * std::sin(angle));
    dot->alpha(0.2 + 0.11 * place);
    addChild(dot);
  }
  addEventListener(ADDED_TO_STAGE, {this, [this] { animate(true); }});
  addEventListener(REMOVED_FROM_STAGE, {this, [this] { animate(false); }});
}

void BusyIndicator::animate(bool turning) {
  if (turning) {
    addFrameListener({this, &BusyIndicator::onFrame});
  } else {
    removeFrameListener({this, &BusyIndicator::onFrame});
  }
}

// The ring moves on by one place while the dots stay upright.
void BusyIndicator::onFrame(double seconds) {
  if ((time_ += seconds) < DELAY) return;
  // Time beyond DELAY is dropped, so a long frame still moves the ring by one place.
  time_ = 0;
  rotation(std::fmod(rotation() + ICON_ANGLE, 8 * ICON_ANGLE));
  for (const auto& dot : dots_) dot->rotation(-rotation());
}

}  // namespace quorbel
