#pragma once

#include "core/AbstractModel.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// The model of WinChampionScreen: what the player has won, and the advert that doubles it. Raises
// "STATE_MODEL_CHANGE" when the screen has to show something else.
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

  void appearHandler();  // to be called each time before the screen appears
  void data(int gameType, const PlayerPtr& player, const PlayerPtr& champion);
  void adTouchHandler();  // what the button "Gains x 2" does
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
