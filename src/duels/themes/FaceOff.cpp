/*
 * Brings two faces in from beyond the stage's edges and lets a bolt pop up between them. players()
 * has to come before begin(), since leave() empties both faces and build() ends with it.
 */
#include "duels/themes/FaceOff.h"

#include "core/Dimension.h"
#include "stage/Tween.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double FACE = 0.76, APART = 162;                   // from the middle
constexpr double RUSH = 0.4, STRIKE = 0.22, STRIKING = 0.3;  // seconds
}  // namespace

void FaceOff::build() {
  for (auto* face : {&player_, &opponent_}) {
    *face = make<UserAvatarIcon>();
    (*face)->scale(FACE);
    addChild(*face);
  }
  bolt_ = picture("versus");
  bolt_->centrePivot();
  addChild(bolt_);
  touchable(false);
  leave();
}

void FaceOff::players(const PlayerPtr& player, const PlayerPtr& opponent) {
  player_->playerInfo(player);
  opponent_->type(AvatarBorderEnum::CHAMPION);
  opponent_->playerInfo(opponent);
}

void FaceOff::begin(AnimationClock& clock) {
  visible(true);
  // Dividing by the scale turns the stage's width into this sprite's own points, so the scale must
  // be set before begin().
  const double outside = Dimension::stageWidth() / scaleX() / 2 + BaseAvatarIcon::BORDER_WIDTH * FACE;
  for (const auto& [face, side] : {std::pair{player_, -1}, {opponent_, 1}}) {
    face->x(side * outside);
    clock.tween(face.get(), RUSH, "easeOutBack")->x(side * APART);
  }
  bolt_->scale(0);
  // The bolt starts at 0.22 seconds, while the faces rush until 0.4; the burst behind it follows
  // at 0.37.
  clock.tween(bolt_.get(), STRIKING, "easeOutBack")->delay(STRIKE).scale(1);
  clock.delayCall({this, [this] { celebrateBehind(*bolt_, 1.4); }}, STRIKE + STRIKING / 2);
}

void FaceOff::leave() {
  visible(false);
  for (const auto& face : {player_, opponent_}) face->reset();
}

}  // namespace quorbel
