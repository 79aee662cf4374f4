#pragma once

#include "core/BaseScreen.h"
#include "duels/ChampionBackground.h"
#include "duels/SeatedPlayer.h"
#include "duels/scores/ScorePanel.h"
#include "ui/TouchHint.h"

namespace quorbel {

// After the bonus "À vous l'honneur": the opponent's score, before the duel. A touch begins it.
class ChampionScoreScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "ChampionScoreScreen";
  static constexpr Param<int> CHAMPION_SELECTED_INDEX{"championSelectedIndex"};  // his theme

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
  std::shared_ptr<TouchHint> hint_;  // once the message that says so has left
};

}  // namespace quorbel
