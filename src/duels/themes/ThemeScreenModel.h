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

// Milliseconds between the steps of the choice.
struct ThemeScreenTimings {
  static constexpr double WAIT_TO_USER_ACTION = 2500, CHOOSE_PLAYER_THEME = 1500, CHOOSE_OPPONENT_THEME = 250,
                          COMPLETE_SELECTION_PART1 = 1500, COMPLETE_SELECTION_PART2 = 250,
                          BUY_COMPLETE = 4000;
};

// Who plays which theme in a duel, as a chain of states. The screen hears of each new one first
// ("STATE_MODEL_CHANGE"), then the model takes its step. The game gives the themes out, or the player does:
// when he sets the score to beat, or with the bonus "C'est moi qui décide". It ends with
// "selectionThemeCompleteNote"; after "À vous l'honneur" the opponent's score comes before that.
class ThemeScreenModel : public AbstractModel {
 public:
  static constexpr int IDLE = -1, M_AUTO_SELECT = 1, M_MANUAL_SELECT = 2;
  static constexpr int S_CHAMION_DISPLAY = 0, S_THEME_DISPLAY = 1, S_WAIT_TO_USER_ACTION = 2,
                       S_CHOOSE_PLAYER_THEME = 3, S_CHOOSE_CHAMPION_THEME = 4, S_COMPLETE_SELECTION = 5;
  ThemeScreenModel(std::vector<std::shared_ptr<ThemeButton>> buttons, std::shared_ptr<BonusBar> bar);

  // The duel; gameType() comes last and begins the choice.
  std::vector<ThemeVO> themes;
  PlayerPtr player, playerAI, friendInfo;  // one of the last two is the opponent
  int location = 0, playerSelectedIndex = -1, opponentSelectedIndex = -1;
  void gameType(int v);
  int gameType() const { return gameType_; }
  void reset();  // the screen has gone

  int mode() const { return mode_; }
  int state() const { return state_; }
  void state(int v);
  const PlayerPtr& opponent() const { return playerAI ? playerAI : friendInfo; }
  bool canAppearBonusBar() const;
  std::optional<std::vector<int>> bonusTypes() const { return tutorial_->getBonusTypeList(); }  // none: all
  std::string getTextMsg() const;  // what happens now, or what the player has to do

  // For the strategies
  Callback<> ponder;  // the game thinks about the next theme
  const std::vector<std::shared_ptr<ThemeButton>> themeButtons;
  const std::shared_ptr<PendingStep> next = make<PendingStep>();
  void changeQuizzTo();  // the player's theme is another one
  void complete();       // both themes stand

 protected:
  void build() override;

 private:
  void mode(int v);
  void takeStep();
  void selectPlayer();  // marks his theme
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
