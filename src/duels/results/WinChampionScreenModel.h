#pragma once

#include "core/AbstractModel.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// A won duel: what it has earned, and the advert that earns it again. Raises "STATE_MODEL_CHANGE" when there
// is something else to show.
class WinChampionScreenModel : public AbstractModel {
 public:
  static constexpr int S_MODEL_AD_AVAILABLE = 1, S_MODEL_AD_UNAVAILABLE = 2, S_MODEL_AD_SHOWN = 3;

  // What differs between the duels.
  struct Look {
    int gameType, chairState;
    const char *title, *reward, *tag;
  };
  WinChampionScreenModel();
  const Look& look() const { return *look_; }

  void appearHandler();  // a new showing
  void data(int gameType, const PlayerPtr& player, const PlayerPtr& champion);
  void adTouchHandler();  // "Gains x 2"
  void hideCompleteHandler();

  int state() const { return state_; }
  const PlayerPtr& player1() const { return player_; }
  int rewardCount() const { return rewardCount_; }
  std::string creditsText() const;   // "5 Crédits Question !"
  std::string defiTypeText() const;  // the champion's name

 private:
  void state(int v);
  void onAdLoaded(bool ready);
  void onAdShown(bool watched);

  const Look* look_;
  PlayerPtr player_, champion_;
  int state_ = S_MODEL_AD_UNAVAILABLE, rewardCount_ = 0;
};

}  // namespace quorbel
