#pragma once

#include "stage/AnimationClock.h"
#include "ui/CurtainStage.h"

namespace quorbel {

// A television without its plug, on a stage where the podium would be: the ranking doesn't come.
class DeadSet : public CurtainStage {
 public:
  using CurtainStage::CurtainStage;
  void comeUp(AnimationClock& clock, double after);  // seconds

 protected:
  void build() override;

 private:
  SpritePtr set_;  // its feet are at its origin
};

}  // namespace quorbel
