#pragma once

#include <algorithm>

#include "player/avatar/BaseAvatarIcon.h"
#include "ui/CurtainStage.h"
#include "ui/NamePlate.h"

namespace quorbel {

// A small stage with the player's avatar, as large as there is room for it, and his name on the podium.
class AvatarScene : public CurtainStage {
 public:
  AvatarScene(DisplayPtr avatar, double height)
      : CurtainStage(height),
        avatar_(std::move(avatar)),
        faceSize_(
            std::min((height - FLOOR + FOOT - above(height)) / BaseAvatarIcon::BORDER_HEIGHT, LARGEST)) {}

  double faceSize() const { return faceSize_; }  // the scale of the avatar
  void announce(const std::string& name) { plate_->text(name.empty() ? "?" : name); }

 protected:
  void build() override {
    CurtainStage::build();
    const double size = faceSize_ * BaseAvatarIcon::BORDER_HEIGHT;
    addBeam(WIDTH / 2, size * 1.5);
    addRays(size * 1.5);
    addChild(avatar_);
    avatar_->place(WIDTH / 2, ownBounds().height - FLOOR + FOOT - size / 2);
    rays()->place(avatar_->x(), avatar_->y());
    addChild(plate_);
    plate_->scale(PLATE);
    plate_->place(WIDTH / 2, ownBounds().height);
  }

 private:
  // How much room stays free above the avatar, so that its ring covers no bulbs.
  static constexpr double above(double height) { return 24 + 0.12 * (height - LOWEST); }
  // How far the avatar reaches into the podium, and its largest scale.
  static constexpr double FOOT = 8, LARGEST = 1.2;
  // The scale of the plate with the name, and the size of its letters.
  static constexpr double PLATE = 0.7, NAME = 54;
  DisplayPtr avatar_;
  std::shared_ptr<NamePlate> plate_ = make<NamePlate>(NAME);
  double faceSize_;
};

}  // namespace quorbel
