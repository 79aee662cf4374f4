#pragma once

#include "core/BaseScreen.h"
#include "device/Timer.h"
#include "duels/ChampionBackground.h"
#include "duels/SeatedPlayer.h"
#include "duels/results/Fans.h"
#include "duels/scores/ScorePanel.h"

namespace quorbel {

// Shows the score that the player has just set as a defender. He sits down in the armchair and the score
// counts up, while the defence is sent to the server. The next screen comes after a touch, or after five
// seconds.
class DefiDefenseResultScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "defiDefenseResultScreen";
  static constexpr Param<int> PLAYER_THEME_ID{"playerThemeID"}, OPPONENT_THEME_ID{"opponentThemeID"};
  static constexpr Param<std::vector<int>> THEME_IDS{"themeIDS"};  // all that were offered
  static constexpr double DELAY = 5000;                            // milliseconds

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override;
  void onNext() override;
  void onAppearCompleteHandler() override;
  void hide() override;
  void onHideCompleteHandler() override;

 private:
  void player(const PlayerPtr& player);
  void leave();

  PlayerPtr player_, opponent_;
  int playerThemeID_ = -1, opponentThemeID_ = -1, defiType_ = 0;
  std::vector<int> themeIDS_;
  bool isWaiting_ = false;
  ImagePtr title_;
  std::shared_ptr<SeatedPlayer> seat_;
  std::shared_ptr<ScorePanel> panel_;
  std::shared_ptr<Fans> crowd_;
  std::shared_ptr<Timer> wait_;
};

}  // namespace quorbel
