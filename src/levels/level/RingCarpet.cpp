#include "levels/level/RingCarpet.h"

#include "levels/level/RingStage.h"
#include "stage/Tween.h"

namespace quorbel {

void RingCarpet::build() {
  constexpr double SCALE = 0.95, BEHIND = 30;  // the ring's side
  touchable(false);
  carpet_ = make<Carpet>(SCALE * layout_.scale);
  carpet_->place(-carpet_->width() / 2, RingStage::foot(layout_) - BEHIND * layout_.scale);
  addChild(carpet_);
  scale(RingStage::HIDDEN);
  unroll(0);
}

void RingCarpet::unroll(double length) {
  length_ = length;
  carpet_->unroll(length);
}

void RingCarpet::set(AnimationClock& clock, bool there, double seconds) {
  clock.removeTweens(this);
  auto rolls = make<Tween>(this, seconds, RingStage::easing(there));
  rolls->scale(there ? 1 : RingStage::HIDDEN);
  rolls->value([this] { return length_; }, [this](double v) { unroll(v); }, there ? 1 : 0);
  seconds > 0 ? clock.add(rolls) : rolls->finish();
}

}  // namespace quorbel
