#pragma once

#include <functional>
#include <vector>

#include "core/AbstractModel.h"
#include "duels/themes/PendingStep.h"
#include "player/PlayerInfo.h"
#include "server/content/ThemeVO.h"
#include "tutorial/TutorialChampionSelectThemeScreenController.h"

namespace quorbel {

class BaseSelectThemeStrategy;
class BonusBar;
class ThemeButton;
struct ApplyDefiBonusStatusNote;

// Milliseconds between the states of ThemeScreenModel.
struct ThemeScreenTimings {
  static constexpr double WAIT_TO_USER_ACTION = 2500, CHOOSE_PLAYER_THEME = 1500, CHOOSE_OPPONENT_THEME = 250,
                          COMPLETE_SELECTION_PART1 = 1500, COMPLETE_SELECTION_PART2 = 250,
                          BUY_COMPLETE = 4000;
};

// Decides who plays which theme in a duel, in a row of states. At each new state "STATE_MODEL_CHANGE" tells
// the screen, then the model does its part. The game gives out the themes, unless the player may choose them:
// when he sets the score that somebody else has to beat, or with the bonus "C'est moi qui décide". At the end
// a SelectionThemesCompleteNote begins the duel; with the bonus "À vous l'honneur", after
// ChampionScoreScreen.
class ThemeScreenModel : public AbstractModel {
 public:
  static constexpr int IDLE = -1, M_AUTO_SELECT = 1, M_MANUAL_SELECT = 2;
  static constexpr int S_CHAMION_DISPLAY = 0, S_THEME_DISPLAY = 1, S_WAIT_TO_USER_ACTION = 2,
                       S_CHOOSE_PLAYER_THEME = 3, S_CHOOSE_CHAMPION_THEME = 4, S_COMPLETE_SELECTION = 5;
  ThemeScreenModel(std::vector<std::shared_ptr<ThemeButton>> buttons, std::shared_ptr<BonusBar> bar);

  // The screen sets these for each duel, and calls gameType() last.
  std::vector<ThemeVO> themes;
  PlayerPtr player, playerAI, friendInfo;  // one of the last two is the opponent
  int location = 0, playerSelectedIndex = -1, opponentSelectedIndex = -1;
  void gameType(int v);
  int gameType() const { return gameType_; }
  void reset();  // when the screen has gone

  int mode() const { return mode_; }
  int state() const { return state_; }
  void state(int v);
  const PlayerPtr& opponent() const { return playerAI ? playerAI : friendInfo; }
  bool canAppearBonusBar() const;
  std::optional<std::vector<int>> bonusTypes() const { return tutorial_->getBonusTypeList(); }
  std::string getTextMsg() const;  // what happens now, or what the player has to do

  // For the strategies
  Callback<> ponder;  // shows that the game is choosing a theme
  const std::vector<std::shared_ptr<ThemeButton>> themeButtons;
  const std::shared_ptr<PendingStep> next = make<PendingStep>();
  void changeQuizzTo();  // tells that the player has chosen another theme
  void complete();       // when both players have their themes

 protected:
  void build() override;

 private:
  void mode(int v);
  void takeStep();
  void selectPlayer();  // shows the player's face on his theme
  void selectChampion();
  void unlessTold(const char* hook, const Value::Map& data, std::function<void()> next);
  void finish();
  void onBonus(const ApplyDefiBonusStatusNote& bonus);
  void chooseThemes();
  void takeHonour();
  std::string labelOf(int index) const;

  std::shared_ptr<BonusBar> bar_;
  std::shared_ptr<BaseSelectThemeStrategy> strategy_;
  std::shared_ptr<TutorialChampionSelectThemeScreenController> tutorial_;
  int gameType_ = 0, mode_ = IDLE, state_ = IDLE;
  bool honour_ = false;
};

}  // namespace quorbel
