/*
 * Decides which parts of the won-duel screen are visible, and how its button is labelled, by
 * looking up the current phase in a small table.
 */
#include "tutorial/TutorialWinChampionScreenController.h"

#include "core/TextsEnum.h"

namespace quorbel {

namespace {

struct Look {
  int phase;
  bool texts, button;
  const char* label;
};
constexpr int OTHERS = -1;
constexpr Look LOOKS[] = {{6, false, true, TextsEnum::CONTINUE},
                          {7, false, false, TextsEnum::CONTINUE},
                          {16, false, true, TextsEnum::CONTINUE},
                          {17, false, true, TextsEnum::CONTINUE},
                          {OTHERS, true, true, TextsEnum::RETURN}};

}  // namespace

void TutorialWinChampionScreenController::appear() {
  // The search has no other end than the OTHERS row, which must therefore stay last. Phase 16
  // stops at the third row, while phase 10 runs on to OTHERS.
  const Look* look = LOOKS;
  while (look->phase != OTHERS && look->phase != phase()) ++look;
  textContainer->visible(look->texts);
  iconContainer->visible(look->texts);
  returnBtn->visible(look->button);
  returnBtn->text(look->label);
}

}  // namespace quorbel
