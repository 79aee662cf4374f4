#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "ui/Pictures.h"

namespace quorbel {

// A golden disc with a tick or a cross: how a mission has ended. Its size is that of the disc.
class MissionStatusIcon : public Sprite {
 public:
  static constexpr int FAILED = 0, ACCOMPLISHED = 1;
  explicit MissionStatusIcon(int state) : state_(state) {}

  // Makes it the centre of a screen: larger, on a podium and, after a failure, with the player's sad face.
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
