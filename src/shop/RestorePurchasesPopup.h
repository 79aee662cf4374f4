#pragma once

#include "shop/RestoreCommand.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Offers to look for purchases that never arrived.
class RestorePurchasesPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "RestorePurchasesPopup";
  RestorePurchasesPopup() : FramedPopup("label_retablir_les_achats") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override {
    show(content, picture("icon_reload"));
    content.spring();
    say(content)->text(
        "Avez-vous procédé à un achat dans le jeu qui n'a pas abouti ? Essayez de les rétablir.");
    content.spring();
    const auto restore = [this] {
      RestoreCommand::inst().execute();
      hide();
    };
    stand(content, mainButton("Rétablir", 360, {this, restore}, 112));
  }
};

}  // namespace quorbel
