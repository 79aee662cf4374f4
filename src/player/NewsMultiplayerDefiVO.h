#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// A duel between players as the server reports it to one of them.
class NewsMultiplayerDefiVO {
 public:
  void setDefiData(const Value& challenge);
  void setResultScore(const Value& score);

  int id() const { return id_; }
  bool isDefenderWin() const { return isDefended_; }
  bool isAttackerWin() const { return !isDefended_; }
  bool isDDForPlayer() const;  // the player of this device is the defender
  std::string getOpponentName() const;
  int rewardCoins() const { return coins_; }
  int rewardChairs() const { return chairs_; }
  const Value& revenge() const { return revenge_; }  // the challenge that the loser offers, or null

 private:
  int id_ = 0, coins_ = 0, chairs_ = 0;
  bool isDefended_ = false;
  std::string defenderID_, defender_ = "Défenseur", attacker_ = "Attaquant";
  Value revenge_;
};

}  // namespace quorbel
