#pragma once

#include "ui/AbstractProgressBar.h"
#include "ui/Pictures.h"

namespace quorbel {

// Shows how near the player is to the goal of a mission, with a field for each step on the way. The fill
// glides to each new progress. Before that, promise() shows in gold how far it will go.
class MissionProgressBar : public AbstractProgressBar {
 public:
  explicit MissionProgressBar(double duration = 0.5) : duration_(duration) {}
  void steps(int count);
  void promise(double next);  // `next`: the progress to come
  void reset();               // empties it at once
  void reinit();              // takes its pictures again, because they are loaded anew for each game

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
  ImagePtr end_;  // the round end of the fill
  SpritePtr dividers_;
};

}  // namespace quorbel
