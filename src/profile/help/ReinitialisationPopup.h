#pragma once

#include "core/MainPopups.h"
#include "notes/SettingsNotes.h"
#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

// Asks the player to confirm that his progress is reset.
class ReinitialisationPopup : public CommonMainPopup {
 public:
  static constexpr const char* NAME = MainPopups::START_ANEW;
  ReinitialisationPopup()
      : CommonMainPopup("popup_bg_large", "label_reinitialisation", "cross_fiolet", "icon_red_back_arrow") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override {
    CommonMainPopup::fill(content);
    _text->text(
        "Réinitialiser votre progression et reprendre au niveau\u00A01. Vous serez déconnecté de Facebook "
        "mais votre progression sera restaurée à votre prochaine connexion.");
    _button->text("Réinitialiser");
  }
  void onButtonClick() override {
    sendNotification(ReinitNote());
    hide();
  }
};

}  // namespace quorbel
