#pragma once

#include "device/Callback.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

class ThemeButton;
class ThemeScreenModel;

// How the themes of a duel are given out; each answers a state of the model. By itself it lets time pass.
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

// The game gives both out, one after the other.
class AutoSelectThemeStrategy : public BaseSelectThemeStrategy {
 public:
  using BaseSelectThemeStrategy::BaseSelectThemeStrategy;
  void buttonsSetup() override { removeListeners(); }
  void choosePlayerTheme() override;
  void chooseRivalTheme() override;
};

// The player taps one for himself, then one for the opponent.
class ManualSelectThemeStrategy : public BaseSelectThemeStrategy {
 public:
  using BaseSelectThemeStrategy::BaseSelectThemeStrategy;
  void buttonsSetup() override;

 private:
  void onThemeButtonClick(const Event& event);
};

}  // namespace quorbel
