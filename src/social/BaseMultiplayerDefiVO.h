#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// The kinds of duels between players.
struct MultiplayerGameTypeEnum {
  static constexpr int DEFAULT = 0;
  static constexpr int RESERVED = 1;  // only the player whom the defender has chosen may attack
  // The loser of an attack plays as the defender. Only the player who beat him may attack.
  static constexpr int REVENGE = 2;
};

// What the records of a duel between two players have in common. The defender plays first; the attacker plays
// later, perhaps by hours, and takes the defender's armchair if he gets more points.
class BaseMultiplayerDefiVO {
 public:
  virtual ~BaseMultiplayerDefiVO() = default;

  int id() const { return id_; }              // 0: unknown
  int parentID() const { return parentID_; }  // for a revenge, the id of the lost attack
  int type() const { return type_; }
  bool isRevenge() const { return type_ == MultiplayerGameTypeEnum::REVENGE; }
  bool isReserved() const { return type_ == MultiplayerGameTypeEnum::RESERVED; }
  bool isDefenderWin() const { return isDefended_; }
  bool isAttackerWin() const { return !isDefended_; }
  virtual std::string defenderID() const = 0;
  bool isDDForPlayer() const;  // whether the player on this device is the defender

  // What the player on this device wins.
  int rewardCoins() const { return rewardCoins_; }
  int rewardChairs() const { return rewardChairs_; }
  // Takes over the rewards that the server reports. With `checkPrevValues` the rewards worked out on this
  // device stay, and a difference is reported as an error.
  void setResultScore(const Value& score, bool checkPrevValues = false);

 protected:
  void fromObject(const Value& challenge);

  int id_ = 0, parentID_ = 0, type_ = MultiplayerGameTypeEnum::DEFAULT;
  int rewardCoins_ = 0, rewardChairs_ = 0;
  bool isDefended_ = false;
};

}  // namespace quorbel
