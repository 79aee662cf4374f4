#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "ui/Pictures.h"

namespace quorbel {

// How a mission ended: a mark on a golden disc. It is as large as the disc, whatever the mark.
class MissionStatusIcon : public Sprite {
 public:
  static constexpr int FAILED = 0, ACCOMPLISHED = 1;
  explicit MissionStatusIcon(int state) : state_(state) {}

  // A whole screen is about it: larger, on a podium, a failure beside the player's long face.
  void star(double roomy);
  int state() const { return state_; }
  void state(int v);
  Rectangle ownBounds() const override { return disc_->bounds(this); }

 protected:
  void build() override;

 private:
  void showMark();
  void regret();

  int state_;
  ImagePtr disc_ = picture("missionStatusCircleBig"), mark_ = make<Image>();
  std::shared_ptr<UserAvatarIcon> face_;
};

}  // namespace quorbel
