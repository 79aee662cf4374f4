#include "play/registerViews.h"

#include "core/ViewRegistry.h"
#include "play/TokenResult.h"
#include "play/question/QuestionGameScreen.h"
#include "play/result/LoseQuestionScreen.h"
#include "play/result/WinQuestionScreen.h"
#include "ui/PlaceholderScreen.h"

namespace quorbel {

namespace {

Params wonToken() {
  return {{"tokenObj", TokenResult{.tokensPrev = {5, 3, 1}, .tokens = {5, 3, 1, 3}, .index = 3}}};
}

}  // namespace

void registerPlayViews() {
  ViewRegistry::screen({.name = QuestionGameScreen::NAME,
                        .make = view<QuestionGameScreen>,
                        .pictures = {"question", "computer"}});
  ViewRegistry::screen({.name = WinQuestionScreen::NAME,
                        .make = view<WinQuestionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::WON_AT_ONCE,
                        .tag = "Jeu::Competition::Manche_solo::Victoire_manche_solo",
                        .tagAfter = {"ShopBuyPopup"},
                        .sample = wonToken});
  ViewRegistry::screen({.name = LoseQuestionScreen::NAME,
                        .make = view<LoseQuestionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::LOST,
                        .tag = "Jeu::Competition::Manche_solo::Echec_manche_solo",
                        .tagAfter = {"ShopBuyPopup"}});
  PlaceholderScreen::add({"WinQuestionScreenCustomFTUE"}, Backdrop::WON_AT_ONCE);
  PlaceholderScreen::add({"LoseQuestionScreenCustomFTUE"}, Backdrop::LOST);
}

}  // namespace quorbel
