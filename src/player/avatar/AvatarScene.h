#pragma once

#include <algorithm>

#include "player/avatar/BaseAvatarIcon.h"
#include "ui/CurtainStage.h"
#include "ui/NamePlate.h"

namespace quorbel {

// The player's avatar on a stage, as large as the stage allows, and his name on the podium, once he has one.
class AvatarScene : public CurtainStage {
 public:
  AvatarScene(DisplayPtr avatar, double height)
      : CurtainStage(height),
        avatar_(std::move(avatar)),
        faceSize_(
            std::min((height - FLOOR + FOOT - above(height)) / BaseAvatarIcon::BORDER_HEIGHT, LARGEST)) {}

  double faceSize() const { return faceSize_; }  // the scale of an avatar here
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
  // Its ring leaves the bulbs free.
  static constexpr double above(double height) { return 24 + 0.12 * (height - LOWEST); }
  static constexpr double FOOT = 8, LARGEST = 1.2;  // it stands so far inside the podium
  static constexpr double PLATE = 0.7, NAME = 54;   // the size of his name's plate; of its letters
  DisplayPtr avatar_;
  std::shared_ptr<NamePlate> plate_ = make<NamePlate>(NAME);
  double faceSize_;
};

}  // namespace quorbel
