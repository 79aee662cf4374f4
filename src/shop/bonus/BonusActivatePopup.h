#pragma once

#include "ui/popups/ActivatePopup.h"

namespace quorbel {

// A bonus takes effect: its picture and name in a halo, for a second or until a touch. Data: "vo".
class BonusActivatePopup : public ActivatePopup {
 public:
  static constexpr const char* NAME = "BonusActivatePopup";
  std::string name() const override { return NAME; }
  using ActivatePopup::data;
  void data(Params value) override;

 protected:
  void addChildren() override;
  void layout() override;

 private:
  SpritePtr night_;  // behind the label: a page's own words don't show through
  ImagePtr star_;
  double turned_ = 0;  // the icon
};

}  // namespace quorbel
