#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Asks the player to confirm that he logs out of the social network. Two friends beside the button wave
// goodbye.
class FBLogoutPopup : public FramedPopup {
 public:
  static constexpr const char *NAME = "FBLogoutPopup", *HE = "friend_waving", *SHE = "friend_waving_too";
  FBLogoutPopup()
      : FramedPopup("label_deconexion", BasicConstants::POPUP_SMALL_SIZE, "popup_bg_small", "cross_blue") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override;
  void addChildren() override;
  void layout() override;
  void appear() override;

 private:
  void logout();

  ImagePtr he_, she_;
  const std::shared_ptr<PopIn> popIn_ = make<PopIn>();
};

}  // namespace quorbel
