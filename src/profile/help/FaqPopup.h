/*
 * Fills a common popup with a French notice and opens the configured FAQ page when its button is
 * clicked.
 */
#pragma once

#include "core/Config.h"
#include "core/MainPopups.h"
#include "profile/OpenPageCommand.h"
#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

// Leads to the web page with the players' frequent questions.
class FaqPopup : public CommonMainPopup {
 public:
  static constexpr const char* NAME = MainPopups::FAQ;
  FaqPopup() : CommonMainPopup("popup_bg_large", "label_faq", "cross_fiolet", "icon_question") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override {
    // Comes first, since the lines below need _text and _button in place.
    CommonMainPopup::fill(content);
    // The no-break spaces keep "?" and "!" from starting a line on their own.
    _text->text(
        "Avez-vous un problème avec le jeu ou des questions sur son fonctionnement\u00A0? Consultez les "
        "Questions les plus souvent posées\u00A0- FAQ\u00A0!\n(vous serez redirigé vers un site web)");
    _button->text("GO !");
  }
  void onButtonClick() override { runCommand<OpenPageCommand>(Config::faqURL()); }
};

}  // namespace quorbel
