#pragma once

#include "core/BaseScreen.h"
#include "duels/ChampionBackground.h"
#include "duels/SeatedPlayer.h"
#include "duels/scores/ScorePanel.h"
#include "ui/TouchHint.h"

namespace quorbel {

// Shows the opponent's score before the duel, when the player has used the bonus "À vous l'honneur". A touch
// begins the duel.
class ChampionScoreScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "ChampionScoreScreen";
  static constexpr Param<int> CHAMPION_SELECTED_INDEX{"championSelectedIndex"};  // the champion's theme

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override { hint_->hold(); }
  void onAppearCompleteHandler() override;
  void hide() override;
  void onHideCompleteHandler() override;

 private:
  void data(const Params& duel);
  void reveal();
  void onTouch(const Touch& touch);

  Params data_;
  std::shared_ptr<ChampionBackground> background_;
  std::shared_ptr<SeatedPlayer> opponent_;
  std::shared_ptr<ScorePanel> panel_;
  std::shared_ptr<TouchHint> hint_;  // appears when the message about the touch has gone
};

}  // namespace quorbel
