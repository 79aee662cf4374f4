#pragma once

#include "ui/CurtainStage.h"

namespace quorbel {

// A stage with a sign: where there is room above those who stand there it hangs before the rays. Its picture
// is loaded with the screen that shows it.
class SignStage : public CurtainStage {
 public:
  SignStage(double height, const char* sign) : CurtainStage(height), sign_(sign) {}
  void light() override;

 protected:
  static constexpr double VALANCE = 50;
  void addSign();
  bool hangSign(double bottom);  // between the valance and there; false: it would be too small

 private:
  const char* sign_;
  ImagePtr image_ = make<Image>();
};

}  // namespace quorbel
