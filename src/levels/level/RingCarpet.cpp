/*
 * Lays out the carpet from one number, the scale of the round stage: set() tweens it and follow()
 * places the carpet anew for each value.
 */
#include "levels/level/RingCarpet.h"

#include <algorithm>

#include "levels/level/RingStage.h"
#include "stage/Tween.h"

namespace quorbel {

void RingCarpet::build() {
  touchable(false);
  carpet_ = make<Carpet>(1);
  addChild(carpet_);
  follow(RingStage::HIDDEN);
}

void RingCarpet::follow(double stage) {
  constexpr double SIZE = 0.95, BEHIND = 30, APPEARS = 0.6, FADES = 0.15;  // BEHIND: the ring's side
  stage_ = stage;
  const double size = SIZE * layout_.scale, length = size * carpet_->texture()->height();
  // The top moves with the stage while the lower end stays at end + length. At the scale 1 the
  // carpet has its plain size both ways.
  const double end = RingStage::foot(layout_) - BEHIND * layout_.scale, top = stage * end;
  carpet_->scaleX(stage * size);
  carpet_->scaleY((end + length - top) / carpet_->texture()->height());
  carpet_->place(-carpet_->width() / 2, top);
  // Unseen up to the scale 0.6, half there at 0.675, full from 0.75.
  alpha(std::clamp((stage - APPEARS) / FADES, 0.0, 1.0));
}

void RingCarpet::set(AnimationClock& clock, bool there, double seconds) {
  clock.removeTweens(this);
  auto change = make<Tween>(this, seconds, RingStage::easing(there));
  // It starts from stage_, so a change of direction halfway doesn't jump.
  change->value([this] { return stage_; }, [this](double v) { follow(v); }, there ? 1 : RingStage::HIDDEN);
  clock.play(change);
}

}  // namespace quorbel
