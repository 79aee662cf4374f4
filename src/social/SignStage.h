#pragma once

#include "ui/CurtainStage.h"

namespace quorbel {

// A stage with a sign that hangs above the people on it, in front of rays of light. Where there is too little
// room the sign is left out. Its picture is loaded with the screen that shows the stage.
class SignStage : public CurtainStage {
 public:
  SignStage(double height, const char* sign) : CurtainStage(height), sign_(sign) {}
  void light() override;

 protected:
  static constexpr double VALANCE = 50;  // height of the short curtain along the upper edge
  void addSign();
  // Fits the sign between the valance and `bottom`. Hides it and returns false if it would be too small.
  bool hangSign(double bottom);

 private:
  const char* sign_;
  ImagePtr image_ = make<Image>();
};

}  // namespace quorbel
