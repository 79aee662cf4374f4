#pragma once

#include "stage/AnimationClock.h"
#include "ui/CurtainStage.h"

namespace quorbel {

// An unplugged television on a stage. It takes the podium's place when the ranking can't be loaded.
class DeadSet : public CurtainStage {
 public:
  using CurtainStage::CurtainStage;
  void comeUp(AnimationClock& clock, double after);  // the television appears after so many seconds

 protected:
  void build() override;

 private:
  SpritePtr set_;  // the television, with its origin between its feet
};

}  // namespace quorbel
