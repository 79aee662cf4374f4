#pragma once

#include "social/SignStage.h"

namespace quorbel {

// A stage for the player and his friends, with the sign of duels and one broad podium for all of them. The
// podium's picture is loaded with the screen that shows the stage.
class DuelStage : public SignStage {
 public:
  static constexpr const char *SIGN = "duel_sign", *PODIUM = "duel_podium";
  explicit DuelStage(double height) : SignStage(height, SIGN) {}
  void light() override;
  void tall(double height) override;

 protected:
  static constexpr double FEET = 44;  // height of their feet above the stage's lower edge
  void build() override;

  ImagePtr podium_ = make<Image>();
};

}  // namespace quorbel
