#pragma once

#include "device/Callback.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

class ThemeButton;
class ThemeScreenModel;

// Base of the two ways in which a duel gets its themes. Its functions belong to the states of
// ThemeScreenModel: each lets some time pass, then begins the next state.
class BaseSelectThemeStrategy : public Object {
 public:
  explicit BaseSelectThemeStrategy(ThemeScreenModel& model) : model_(model) {}
  virtual void buttonsSetup() {}
  void showChampion();
  void waitToUserAction();
  virtual void choosePlayerTheme() {}
  virtual void chooseRivalTheme() {}
  void completeSelection();
  void dispose();

 protected:
  void removeListeners();

  ThemeScreenModel& model_;
};

// The game gives out both themes, one after the other.
class AutoSelectThemeStrategy : public BaseSelectThemeStrategy {
 public:
  using BaseSelectThemeStrategy::BaseSelectThemeStrategy;
  void buttonsSetup() override { removeListeners(); }
  void choosePlayerTheme() override;
  void chooseRivalTheme() override;
};

// The player taps a theme for himself, then one for the opponent if he has none yet.
class ManualSelectThemeStrategy : public BaseSelectThemeStrategy {
 public:
  using BaseSelectThemeStrategy::BaseSelectThemeStrategy;
  void buttonsSetup() override;

 private:
  void onThemeButtonClick(const Event& event);
};

}  // namespace quorbel
