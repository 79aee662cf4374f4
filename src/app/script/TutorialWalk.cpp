#include "app/script/TutorialWalk.h"

#include <algorithm>

#include "app/script/StageSearch.h"
#include "core/MainScreens.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "duels/scores/ChampionScoreScreen.h"
#include "duels/themes/ThemeScreen.h"
#include "levels/LevelSystem.h"
#include "play/Model.h"
#include "play/Question.h"
#include "play/question/QuestionGameScreen.h"
#include "profile/signup/RegistrationScreen1Step.h"
#include "tutorial/Tutorial.h"
#include "tutorial/overlay/FTUEPopup.h"
#include "ui/popups/PopupPile.h"

namespace quorbel {

namespace {

constexpr double LOOKS = 0.4, READS = 1.2, PATIENCE = 20, PATIENCE_FOR_A_PHASE = 900;  // seconds
constexpr int LEVEL = 1, SLOTS = 6;

// What leads on from a result or a popup, the best first.
constexpr const char* WAYS_ON[] = {TextsEnum::NEXT_QUESTION, TextsEnum::CONTINUE, TextsEnum::START_DEFI,
                                   TextsEnum::REPLAY, TextsEnum::RETURN};

bool speaks() { return Tutorial::instance().waitToUserAction(); }

}  // namespace

std::string TutorialWalk::guide() {
  for (double left = PATIENCE; !speaks(); left -= LOOKS, hand_.wait(LOOKS))
    if (left < 0) return "she doesn't come";
  for (double left = 3 * PATIENCE; speaks(); left -= LOOKS, hand_.wait(LOOKS)) {
    if (left < 0) return "she doesn't go";
    follow();
  }
  return "";
}

// Where she doesn't point to anything, a touch beside all buttons sends her on.
void TutorialWalk::follow() {
  constexpr Point NOWHERE{2, 2};
  const auto popup = Core::getElement<FTUEPopup>(FTUEPopup::NAME);
  if (popup && (popup->finger() || (watch && popup->waits()))) hand_.wait(READS);
  if (watch && popup && popup->waits()) watch();
  const auto target = popup ? popup->finger() : std::nullopt;
  hand_.tap(target ? target->centre() : NOWHERE);
}

std::string TutorialWalk::until(int phase) {
  const auto reached = [phase] { return Tutorial::instance().phase() >= phase; };
  for (double left = PATIENCE_FOR_A_PHASE; !reached(); hand_.wait(LOOKS)) {
    if (left < 0) return "stays in phase " + std::to_string(Tutorial::instance().phase());
    left -= step() ? 2 * LOOKS : LOOKS;
  }
  return "";
}

bool TutorialWalk::tap(const std::string& name) {
  const auto point = touchPointOf(*Stage::current(), name);
  if (point) hand_.tap(*point);
  return point.has_value();
}

bool TutorialWalk::step() {
  if (tap(PopupPile::CROSS)) return true;  // whatever has come up
  if (speaks()) {
    follow();
    return true;
  }
  const std::string& screen = ViewRegistry::currentScreen;
  if (screen == QuestionGameScreen::NAME) return answer();
  if (screen == RegistrationScreen1Step::NAME) return signUp();
  if (tap("Continuez")) return true;
  for (const char* way : WAYS_ON) {
    if (screen != MainScreens::MAP && tap(way)) return true;
  }
  if (screen == ThemeScreen::NAME) return tapAny();
  if (screen == ChampionScoreScreen::NAME) return hand_.tap({100, 100}), true;
  return screen == MainScreens::MAP ? playLevel() : tap("Jouer");
}

// Once the question can be read; then the verdict stays for a moment.
bool TutorialWalk::answer() {
  const std::string question = Model::instance().question().text();
  if (!seesText(*Stage::current(), question)) return false;
  hand_.wait(READS);
  if (speaks()) return true;
  constexpr const char* MODES[] = {"CASH", "CARRE", "DUO"};
  if (tap(MODES[mode_])) {
    hand_.wait(READS);
    if (speaks() || touchPointOf(*Stage::current(), PopupPile::CROSS)) {  // there is no token for it
      mode_ = std::min(mode_ + 1, 2);
      return true;
    }
  }
  mode_ = 0;
  if (!answer_("right").empty()) return false;
  for (double left = PATIENCE / 2; left > 0 && seesText(*Stage::current(), question); left -= LOOKS)
    hand_.wait(LOOKS);
  return true;
}

// Themes to choose from.
bool TutorialWalk::tapAny() {
  bool any = false;
  if (!seesText(*Stage::current(), "Choisissez un thème")) return false;  // the champion does
  for (const auto& text : visibleTexts(*Stage::current())) any |= tap(text);
  return any;
}

bool TutorialWalk::signUp() {
  if (!tap("Pseudonyme...")) return tap("Suivant");
  hand_.type("Zoé");
  return tap("Suivant");
}

bool TutorialWalk::playLevel() {
  const auto& levels = LevelSystem::inst();
  const int champion = levels.getLastOpenedChampionIndex(LEVEL);
  const auto level = levels.getLevel(LEVEL);
  if (champion < 0) return tap(level->superChampion->name);
  const auto tokens = levels.getProgressForChampion(LEVEL, champion);
  int slot = 0;
  while (slot < SLOTS && slot < int(tokens.size()) && tokens[std::size_t(slot)] > 0) ++slot;
  if (slot < SLOTS && tap("Question " + std::to_string(slot + 1))) return true;
  return tap(level->champions[std::size_t(champion)]->name);
}

}  // namespace quorbel
