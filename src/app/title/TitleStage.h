#pragma once

#include "stage/AnimationClock.h"
#include "ui/Audience.h"
#include "ui/Carpet.h"

namespace quorbel {

// Makes the play button's armchair a part of the studio: a carpet leads to it from the podium, and the
// audience stands in front. Both only appear when the screen has stopped sliding, because the studio
// doesn't slide with it.
class TitleStage : public Object {
 public:
  TitleStage(Sprite& screen, DisplayPtr chair);     // adds armchair, carpet and audience to the screen
  void stand(bool there);                           // shows or hides carpet and audience at once
  void welcome(AnimationClock& clock);              // the carpet unrolls and the armchair hops
  void leave(AnimationClock& clock, double delay);  // armchair and carpet sink out of sight
  void keepClear(double bottom);                    // the audience stays below this height

 private:
  DisplayPtr chair_;
  std::shared_ptr<Carpet> carpet_;
  std::shared_ptr<Audience> audience_;
  double crowd_ = 0;  // where the audience's feet are
};

}  // namespace quorbel
