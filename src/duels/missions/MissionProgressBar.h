#pragma once

#include "ui/AbstractProgressBar.h"
#include "ui/Pictures.h"

namespace quorbel {

// How far the player is towards the goal of a mission, with a field for each step on the way. The fill glides
// to each new progress; where it will go next shines in gold as soon as that is known.
class MissionProgressBar : public AbstractProgressBar {
 public:
  explicit MissionProgressBar(double duration = 0.5) : duration_(duration) {}
  void steps(int count);
  void promise(double next);  // the progress to come
  void reset();               // empty, at once
  void reinit();              // the pictures of this game, which are loaded anew for each

 protected:
  void build() override;
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void update() override;

 private:
  void rest();
  void draw(double ratio);
  void onFrame(double seconds);

  double duration_, elapsed_ = 0, resting_ = 0, fullWidth_ = 0;
  ImagePtr border_, trough_, fill_, highlight_;
  ImagePtr promised_;
  ImagePtr end_;  // of the fill: round, however long it is
  SpritePtr dividers_;
};

}  // namespace quorbel
