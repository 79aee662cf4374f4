#pragma once

#include "social/SignStage.h"

namespace quorbel {

// A stage for friends, with the sign of duels. All of them stand on one broad podium; its picture is loaded
// with the screen that shows it.
class DuelStage : public SignStage {
 public:
  static constexpr const char *SIGN = "duel_sign", *PODIUM = "duel_podium";
  explicit DuelStage(double height) : SignStage(height, SIGN) {}
  void light() override;
  void tall(double height) override;

 protected:
  static constexpr double FEET = 44;  // where they stand, from below
  void build() override;

  ImagePtr podium_ = make<Image>();
};

}  // namespace quorbel
