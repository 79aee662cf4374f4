#include "profile/settings/PanelMotion.h"

#include <algorithm>
#include <cmath>

namespace quorbel {

double PanelMotion::placeOf(PanelState state) const {
  if (state == PanelState::Closed) return 0;
  return state == PanelState::Fast ? -column_ : -column_ - page_;
}

void PanelMotion::drag(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) {
    start_ = touch.global.x;
    isSwipe = false;
    return;
  }
  offset = std::clamp(offset + touch.global.x - touch.previousGlobal.x, placeOf(PanelState::Full), 0.0);
  if (std::fabs(touch.global.x - start_) > TAP) isSwipe = true;
}

std::optional<PanelState> PanelMotion::release(const Touch& touch, bool onTab) const {
  if (!isSwipe) {
    if (!onTab) return std::nullopt;
    return state == PanelState::Closed ? PanelState::Fast : PanelState::Closed;
  }
  const double way = touch.global.x - start_;
  const bool flick = std::fabs(way) > FLICK * (touch.time - touch.began);
  if (flick && state == PanelState::Fast && way < 0) return PanelState::Full;
  if (flick && state == PanelState::Full && way > 0 && offset < -column_ / 2) return PanelState::Fast;
  if (offset > -column_ / 2) return PanelState::Closed;
  return offset > -column_ - page_ / 2 ? PanelState::Fast : PanelState::Full;
}

}  // namespace quorbel
