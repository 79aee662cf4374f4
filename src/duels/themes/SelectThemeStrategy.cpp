/*
 * Moves a duel's choice of themes from state to state. Timed steps are put into the model's
 * `next`; when one runs, it sets the following state or completes the model. With the automatic
 * choice the chain runs through by itself. With the manual one the two choosing functions do
 * nothing, and taps on the buttons lead to S_COMPLETE_SELECTION instead.
 */
#include "duels/themes/SelectThemeStrategy.h"

#include <algorithm>

#include "duels/themes/ThemeButton.h"
#include "duels/themes/ThemeScreenModel.h"

namespace quorbel {

using Model = ThemeScreenModel;
using Timings = ThemeScreenTimings;

void BaseSelectThemeStrategy::showChampion() { model_.state(Model::S_THEME_DISPLAY); }

void BaseSelectThemeStrategy::waitToUserAction() {
  model_.ponder();
  model_.next->after(Timings::WAIT_TO_USER_ACTION,
                     [&model = model_] { model.state(Model::S_CHOOSE_PLAYER_THEME); });
}

void BaseSelectThemeStrategy::completeSelection() {
  model_.next->after(Timings::COMPLETE_SELECTION_PART1, [&model = model_] { model.complete(); });
}

void BaseSelectThemeStrategy::removeListeners() {
  for (const auto& button : model_.themeButtons) {
    button->touchable(false);
    button->removeEventListeners(BaseButton::CLICK);
  }
}

void BaseSelectThemeStrategy::dispose() {
  removeListeners();
  // Held, not forgotten: this does not drop the step itself.
  model_.next->hold();
}

void AutoSelectThemeStrategy::choosePlayerTheme() {
  model_.ponder();
  model_.next->after(Timings::CHOOSE_PLAYER_THEME,
                     [&model = model_] { model.state(Model::S_CHOOSE_CHAMPION_THEME); });
}

void AutoSelectThemeStrategy::chooseRivalTheme() {
  model_.next->after(Timings::CHOOSE_OPPONENT_THEME,
                     [&model = model_] { model.state(Model::S_COMPLETE_SELECTION); });
}

void ManualSelectThemeStrategy::buttonsSetup() {
  // Clears the listeners of an earlier setup, so that one tap is not handled twice.
  removeListeners();
  for (std::size_t i = 0; i < model_.themeButtons.size(); ++i) {
    // The opponent's theme is already given: his button keeps his face and takes no taps. An index
    // below 0 skips none.
    if (int(i) == model_.opponentSelectedIndex) continue;
    const auto& button = model_.themeButtons[i];
    button->free();
    button->touchable(true);
    button->addEventListener(BaseButton::CLICK, {this, &ManualSelectThemeStrategy::onThemeButtonClick});
  }
}

// The first tap takes the player's theme, the second the opponent's.
void ManualSelectThemeStrategy::onThemeButtonClick(const Event& event) {
  const auto& buttons = model_.themeButtons;
  const auto tapped =
      std::ranges::find_if(buttons, [&](auto& button) { return button.get() == event.target; });
  if (tapped == buttons.end() || (*tapped)->isBusy()) return;
  const int index = int(tapped - buttons.begin());
  (*tapped)->touchable(false);
  // Below 0 means not chosen yet. If the opponent has his theme already, the first tap completes
  // the pair.
  if (model_.playerSelectedIndex < 0) {
    model_.playerSelectedIndex = index;
    model_.changeQuizzTo();
    (*tapped)->setPlayer(model_.player, true);
  } else if (model_.opponentSelectedIndex < 0) {
    model_.opponentSelectedIndex = index;
    (*tapped)->setPlayer(model_.opponent(), true);
  }
  if (model_.playerSelectedIndex < 0 || model_.opponentSelectedIndex < 0) return;
  removeListeners();
  model_.state(Model::S_COMPLETE_SELECTION);
}

}  // namespace quorbel
