/*
 * Puts a picture of a television on a curtained stage, scaled to the room above the floor, and
 * lets it pop up on request.
 */
#include "social/ranking/DeadSet.h"

#include <algorithm>

#include "stage/Tween.h"

namespace quorbel {

void DeadSet::build() {
  constexpr double FEET = 394, ABOVE = 60, LARGEST = 1.08;  // in its picture, of the stage, its scale
  CurtainStage::build();
  addBeam(WIDTH / 2, 420);
  // A floor at 454 gives (454 - 60) / 394 = 1; from 485.52 on, the limit of 1.08 holds.
  const double floor = ownBounds().height - FLOOR, size = std::min((floor - ABOVE) / FEET, LARGEST);
  const auto television = picture("ranking_failed", size);
  television->place(-television->width() / 2, -size * FEET);
  set_ = make<Sprite>();
  set_->addChild(television);
  set_->place(WIDTH / 2, floor);
  addChild(set_);
}

void DeadSet::comeUp(AnimationClock& clock, double after) {
  constexpr double APPEARS = 0.2, GROWS = 0.45, SMALL = 0.5;
  // Old tweens go first, so that a repeated call starts afresh.
  clock.removeTweens(set_.get());
  set_->alpha(0);
  set_->scale(SMALL);
  clock.tween(set_.get(), APPEARS)->delay(after).alpha(1);
  clock.tween(set_.get(), GROWS, "easeOutBack")->delay(after).scale(1);
}

}  // namespace quorbel
