#pragma once

#include "core/Params.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// The parameters of the screens that belong to a duel. Each screen says in its build() which ones it takes.
struct DuelParams {
  static constexpr Param<int> GAME_TYPE{"gameType"};  // a GameTypeEnum
  static constexpr Param<int> DEFI_TYPE{"defiType"};  // a MultiplayerGameTypeEnum
  static constexpr Param<PlayerPtr> PLAYER{"player"}, OPPONENT{"opponent"};
  static constexpr Param<PlayerPtr> PLAYER1{"player1"}, PLAYER2{"player2"};
  static constexpr Param<int> PLAYER_SELECTED_INDEX{"playerSelectedIndex"};  // among the offered themes
  static constexpr Param<int> OPPONENT_SELECTED_INDEX{"opponentSelectedIndex"};
  static constexpr Param<bool> IS_DRAW{"isDraw"};
  static constexpr Param<int> REWARD_COINS{"rewardCoins"}, REWARD_CHAIRS{"rewardChairs"};
  static constexpr Param<Value> REVENGE{"revenge"};  // the revenge that the loser asks for, if he does
  static constexpr Param<std::string> NEXT_SCREEN{"nextScreenName"};
};

}  // namespace quorbel
