#pragma once

#include "stage/AnimationClock.h"
#include "ui/Audience.h"
#include "ui/Carpet.h"

namespace quorbel {

// What makes the play button's armchair a part of the studio: a carpet from the podium, and the audience
// before it. Both only come once the screen stands still, for the studio doesn't move with it.
class TitleStage : public Object {
 public:
  TitleStage(Sprite& screen, DisplayPtr chair);     // adds all three to the screen
  void stand(bool there);                           // at once
  void welcome(AnimationClock& clock);              // the carpet unrolls and the armchair hops
  void leave(AnimationClock& clock, double delay);  // armchair and carpet sink out of sight
  void keepClear(double bottom);                    // no hat reaches above it

 private:
  DisplayPtr chair_;
  std::shared_ptr<Carpet> carpet_;
  std::shared_ptr<Audience> audience_;
  double crowd_ = 0;  // where its feet are
};

}  // namespace quorbel
