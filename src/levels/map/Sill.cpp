#include "levels/map/Sill.h"

#include "core/Dimension.h"
#include "levels/MapGeometry.h"
#include "levels/level/LevelSeat.h"
#include "player/avatar/skin.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double HEIGHT = 70, HAND = 0.9, APART = 74, ASIDE = -3;  // in the corridor's pictures
constexpr double OVER = 16;                                        // how far the fingers hang over its edge
constexpr double COME = 0.3, AFTER_LIGHT = 0.5;                    // seconds
}  // namespace

void Sill::build() {
  touchable(false);
  plate_ = make<NamePlate>();
  plate_->scale(Dimension::relativeScale());
  hands_ = make<Sprite>();
  const double unit = mapBackgroundScale();
  hands_->scale(unit);
  hands_->place(LevelSeat::face().x - Dimension::stageWidth() / 2.0, -HEIGHT * unit);
  for (const int side : {-1, 1}) {
    auto& hand = each_[side > 0] = picture("panel_hand");
    hand->pivotX(hand->width() / 2);
    hand->pivotY(hand->height() - OVER);
    hand->scaleX(-side * HAND);
    hand->scaleY(HAND);
    hand->x(ASIDE + side * APART);
    hands_->addChild(hand);
  }
  addChildren(plate_, hands_);
  hands_->visible(false);
}

// Who has just come, or is in the light at last, puts his hands on it.
void Sill::owner(const std::string& name, const std::string& avatarStr) {
  if (std::exchange(name_, name) == name) return;
  plate_->text(name);
  hands_->visible(!name.empty());
  if (name.empty()) return;
  for (const auto& hand : each_) hand->color(skinOf(avatarStr));
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(hands_.get());
  const double size = mapBackgroundScale();
  hands_->scaleY(0);
  clock.tween(hands_.get(), COME, "easeOutBack")->delay(AFTER_LIGHT).scaleY(size);
}

void Sill::held(double strength) {
  for (const auto& hand : each_) hand->scaleY(HAND * strength);
}

}  // namespace quorbel
