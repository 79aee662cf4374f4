#pragma once

#include <memory>
#include <vector>

#include "player/RemoteUserInfo.h"

namespace quorbel {

// A duel between two players: one recorded a defence, the other attacks it.
class MultiplayerDefiVO {
 public:
  static constexpr int DEFAULT = 0, RESERVED = 1, REVENGE = 2;
  using Player = std::shared_ptr<RemoteUserInfo>;

  int id = 0, type = DEFAULT;
  std::vector<int> themesIDS;
  int defenderThemeID = -1, attackerThemeID = -1;
  bool playerDefends = true;  // the local player's side

  const Player& getOpponent() const { return opponent_; }
  void setOpponent(Player opponent) { opponent_ = std::move(opponent); }

 private:
  Player opponent_ = make<RemoteUserInfo>();
};

}  // namespace quorbel
