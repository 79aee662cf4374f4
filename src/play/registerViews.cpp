#include "play/registerViews.h"

#include "core/ViewRegistry.h"
#include "notes/GameNotes.h"
#include "play/Question.h"
#include "play/TokenResult.h"
#include "play/question/QuestionGameScreen.h"
#include "play/result/LoseQuestionScreenCustomFTUE.h"
#include "play/result/WinQuestionScreenCustomFTUE.h"
#include "player/samplePlayer.h"
#include "shop/buy/ShopBuyPopup.h"

namespace quorbel {

namespace {

constexpr const char *WON = "Jeu::Competition::Manche_solo::Victoire_manche_solo",
                     *LOST = "Jeu::Competition::Manche_solo::Echec_manche_solo";

// Only duels have a theme from the start. They take place in the champions' violet hall.
Backdrop hallOf(const Params& game) {
  return game.has(QuestionGameScreen::THEME.name) ? Backdrop::DUEL : Backdrop::QUESTION;
}

// What a game would tell the screen: who plays, then what is asked.
void askForToken() {
  const auto champion = samplePlayer("Léo Ricochet", 0, 4, AvatarBorderEnum::CHAMPION);
  auto question = std::make_shared<Question>();
  question->questionVO(
      QuestionVO{.question = "Quel arbre d’Afrique au tronc énorme semble planté à l’envers ?",
                 .good = "Le baobab",
                 .duoBad = "L’acajou",
                 .squareBad = "Le palmier|L’eucalyptus"});
  Core::sendNotification(InitQuestionGameNote(samplePlayer("Camille", 0, 1, AvatarBorderEnum::SELF),
                                              champion->avatarStr(), {5, 3, 1, 0, 0, 0}, 3));
  Core::sendNotification(QuestionReadyNote(question));
}

Params asked() { return {QuestionGameScreen::READY(askForToken)}; }

Params wonToken() {
  return {WinQuestionScreen::TOKEN_OBJ(
      {.tokensPrev = {5, 3, 1}, .tokens = {5, 3, 1, 3}, .index = 3, .answerPoints = 3})};
}

}  // namespace

void registerPlayViews() {
  ViewRegistry::screen({.name = QuestionGameScreen::NAME,
                        .make = view<QuestionGameScreen>,
                        .pictures = {"question", "computer"},
                        .backdrop = Backdrop::QUESTION,
                        .backdropWith = hallOf,
                        .sample = asked});
  ViewRegistry::screen({.name = WinQuestionScreen::NAME,
                        .make = view<WinQuestionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::WON_AT_ONCE,
                        .tag = WON,
                        .tagAfter = {ShopBuyPopup::NAME},
                        .sample = wonToken});
  ViewRegistry::screen({.name = LoseQuestionScreen::NAME,
                        .make = view<LoseQuestionScreen>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::LOST,
                        .tag = LOST,
                        .tagAfter = {ShopBuyPopup::NAME}});
  ViewRegistry::screen({.name = WinQuestionScreenCustomFTUE::NAME,
                        .make = view<WinQuestionScreenCustomFTUE>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::WON_AT_ONCE,
                        .tag = WON,
                        .tagAfter = {ShopBuyPopup::NAME},
                        .sample = wonToken});
  ViewRegistry::screen({.name = LoseQuestionScreenCustomFTUE::NAME,
                        .make = view<LoseQuestionScreenCustomFTUE>,
                        .pictures = {"labels_results"},
                        .backdrop = Backdrop::LOST,
                        .tag = LOST,
                        .tagAfter = {ShopBuyPopup::NAME}});
}

}  // namespace quorbel
