#pragma once

#include "server/PurchaseVO.h"
#include "ui/popups/ActivatePopup.h"

namespace quorbel {

// Announces a bonus that takes effect: shows its picture and name in a halo, for a second or until a touch.
class BonusActivatePopup : public ActivatePopup {
 public:
  static constexpr const char* NAME = "BonusActivatePopup";
  static constexpr Param<PurchasePtr> VO{"vo"};
  std::string name() const override { return NAME; }
  using ActivatePopup::data;
  void data(Params value) override;
  void appear() override;

 protected:
  void addChildren() override;
  void layout() override;
  TweenPtr exit() override;

 private:
  std::shared_ptr<Quad> night_;  // darkens the screen, whose words would show through the label
  ImagePtr star_;
  double turned_ = 0;  // the icon's rotation, in radians
};

}  // namespace quorbel
