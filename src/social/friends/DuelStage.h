#pragma once

#include "ui/CurtainStage.h"

namespace quorbel {

// A stage for friends. Where there is room above them the sign of duels hangs before its rays; its picture is
// loaded with the screen that shows it.
class DuelStage : public CurtainStage {
 public:
  static constexpr const char* SIGN = "duel_sign";
  using CurtainStage::CurtainStage;
  void light() override;

 protected:
  static constexpr double VALANCE = 50;
  void addSign();
  bool hangSign(double bottom);  // between the valance and there; false: it would be too small

 private:
  ImagePtr sign_ = make<Image>();
};

}  // namespace quorbel
