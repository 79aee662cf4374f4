#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Asks before the player leaves the social network.
class FBLogoutPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "FBLogoutPopup";
  FBLogoutPopup()
      : FramedPopup("label_deconexion", Constants::POPUP_SMALL_SIZE, "popup_bg_small", "cross_blue") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override;

 private:
  void logout();
};

}  // namespace quorbel
