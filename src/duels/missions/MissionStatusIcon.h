#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// How a mission ended: a mark on a golden disc. It is as large as the disc, whatever the mark.
class MissionStatusIcon : public Sprite {
 public:
  static constexpr int FAILED = 0, ACCOMPLISHED = 1;
  explicit MissionStatusIcon(int state) : state_(state) {}

  void star(double roomy);  // a whole screen is about it: larger, and a success on a podium
  int state() const { return state_; }
  void state(int v);
  Rectangle ownBounds() const override { return disc_->bounds(this); }

 protected:
  void build() override;

 private:
  void showMark();

  int state_;
  ImagePtr disc_ = picture("missionStatusCircleBig"), mark_ = make<Image>();
};

}  // namespace quorbel
