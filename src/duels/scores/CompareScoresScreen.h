#pragma once

#include "core/BaseScreen.h"
#include "device/Timer.h"
#include "duels/ChampionBackground.h"
#include "duels/SeatedPlayer.h"
#include "duels/results/Fans.h"
#include "duels/scores/ScorePanel.h"
#include "player/avatar/ListedAvatars.h"
#include "player/avatar/UserAvatarIcon.h"
#include "ui/layout/DesignPage.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// Compares the scores at the end of a duel: the opponent's counts up beside the player's, then the winner
// takes the seat between them. The next screen comes after a touch, or by itself after five seconds.
class CompareScoresScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "compareScoresScreen";
  static constexpr double DELAY = 5000;  // milliseconds

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override;
  void onAppearCompleteHandler() override;
  void hide() override;
  void onHideCompleteHandler() override;
  void player1(const PlayerPtr& player) { show(0, player); }
  void player2(const PlayerPtr& player) { show(1, player); }
  void gameType(int v);
  virtual void onTouch(const Touch& touch);
  virtual bool playerWins() const { return scoreOf(0) > scoreOf(1); }
  virtual void goOn();  // shows the next screen
  bool isDraw() const { return scoreOf(0) == scoreOf(1); }
  void leave();
  const PlayerPtr& playerOf(int side) const { return sides_[side].player; }
  const std::shared_ptr<UserAvatarIcon>& opponentsDisc() const { return sides_[1].disc; }

  std::string nextScreenName_;
  bool leavesByItself_ = true;
  double below_ = 14;  // the room below the scores

 private:
  struct Side {
    PlayerPtr player;
    std::shared_ptr<UserAvatarIcon> disc;
    std::shared_ptr<ScorePanel> panel;
  };
  void show(int side, const PlayerPtr& player);
  void addDusk();
  void placeSides();
  void prepareMoods();
  void search(double way);  // swings the spotlight between both players, who tremble; `way`: 0 to 1
  void count(double part);  // shows this part of the opponent's score
  void decide();
  int scoreOf(int side) const { return sides_[side].player ? sides_[side].player->score() : 0; }

  Side sides_[2];
  int gameType_ = -1, chairState_ = 0;
  double seatTop_ = 0;
  PagePtr page_;
  ImagePtr title_;
  SpritePtr dusk_;                  // darkens the studio while the score counts up, and after a defeat
  ImagePtr beam_;                   // the spotlight in the dark studio
  std::shared_ptr<Sunburst> rays_;  // behind the seat, after a victory
  std::shared_ptr<SeatedPlayer> seat_;
  std::shared_ptr<ChampionBackground> background_;
  std::shared_ptr<Fans> crowd_;
  std::shared_ptr<Timer> wait_;
  bool isWaiting_ = false;
  bool isCounting_ = false;
  ListedAvatars moods_;  // the faces that both will make at the result, drawn beforehand
};

}  // namespace quorbel
