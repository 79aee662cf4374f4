#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Tells the player that his gauge is full, and that he can take a friend's gift of credits later.
class GaugeFullPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "GaugeFullPopup";
  GaugeFullPopup() : FramedPopup("label_jauge_pleine", {BasicConstants::POPUP_BIG_SIZE.x, 625}) {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override {
    show(content, picture("token_full"), 230);
    content.spring();
    say(content)->text(
        "Votre jauge de question est pleine.\n\nUtilisez votre question offerte quand vous en aurez besoin.");
    content.spring();
  }
};

}  // namespace quorbel
