#include "duels/themes/SelectThemeStrategy.h"

#include <algorithm>

#include "duels/themes/ThemeButton.h"
#include "duels/themes/ThemeScreenModel.h"

namespace quorbel {

using Model = ThemeScreenModel;
using Timings = ThemeScreenTimings;

void BaseSelectThemeStrategy::showChampion() { _model.state(Model::S_THEME_DISPLAY); }

void BaseSelectThemeStrategy::waitToUserAction() {
  _model.next->after(Timings::WAIT_TO_USER_ACTION,
                     [&model = _model] { model.state(Model::S_CHOOSE_PLAYER_THEME); });
}

void BaseSelectThemeStrategy::completeSelection() {
  _model.next->after(Timings::COMPLETE_SELECTION_PART1, [&model = _model] { model.complete(); });
}

void BaseSelectThemeStrategy::removeListeners() {
  for (const auto& button : _model.themeButtons) {
    button->touchable(false);
    button->removeEventListeners(BaseButton::CLICK);
  }
}

void BaseSelectThemeStrategy::dispose() {
  removeListeners();
  _model.next->hold();
}

void AutoSelectThemeStrategy::choosePlayerTheme() {
  _model.next->after(Timings::CHOOSE_PLAYER_THEME,
                     [&model = _model] { model.state(Model::S_CHOOSE_CHAMPION_THEME); });
}

void AutoSelectThemeStrategy::chooseRivalTheme() {
  _model.next->after(Timings::CHOOSE_OPPONENT_THEME,
                     [&model = _model] { model.state(Model::S_COMPLETE_SELECTION); });
}

void ManualSelectThemeStrategy::buttonsSetup() {
  removeListeners();
  for (std::size_t i = 0; i < _model.themeButtons.size(); ++i) {
    if (int(i) == _model.opponentSelectedIndex) continue;
    const auto& button = _model.themeButtons[i];
    button->free();
    button->touchable(true);
    button->addEventListener(BaseButton::CLICK, {this, &ManualSelectThemeStrategy::onThemeButtonClick});
  }
}

// The first tap takes the player's theme, the second the opponent's.
void ManualSelectThemeStrategy::onThemeButtonClick(const Event& event) {
  const auto& buttons = _model.themeButtons;
  const auto tapped =
      std::ranges::find_if(buttons, [&](auto& button) { return button.get() == event.target; });
  if (tapped == buttons.end() || (*tapped)->isBusy()) return;
  const int index = int(tapped - buttons.begin());
  (*tapped)->touchable(false);
  if (_model.playerSelectedIndex < 0) {
    _model.playerSelectedIndex = index;
    _model.changeQuizzTo();
    (*tapped)->setPlayer(_model.player, true);
  } else if (_model.opponentSelectedIndex < 0) {
    _model.opponentSelectedIndex = index;
    (*tapped)->setPlayer(_model.opponent(), true);
  }
  if (_model.playerSelectedIndex < 0 || _model.opponentSelectedIndex < 0) return;
  removeListeners();
  _model.state(Model::S_COMPLETE_SELECTION);
}

}  // namespace quorbel
