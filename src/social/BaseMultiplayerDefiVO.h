#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// What kind of duel between players it is.
struct MultiplayerGameTypeEnum {
  static constexpr int DEFAULT = 0;
  static constexpr int RESERVED = 1;  // a defence that one chosen player may attack
  static constexpr int REVENGE = 2;   // a defence of a beaten attacker against whoever beat him
};

// What every record of a duel between two players knows. The defender has played first, hours ago; the
// attacker takes his place with more points.
class BaseMultiplayerDefiVO {
 public:
  virtual ~BaseMultiplayerDefiVO() = default;

  int id() const { return id_; }              // 0: none is known
  int parentID() const { return parentID_; }  // of a revenge: the attack that was lost
  int type() const { return type_; }
  bool isRevenge() const { return type_ == MultiplayerGameTypeEnum::REVENGE; }
  bool isReserved() const { return type_ == MultiplayerGameTypeEnum::RESERVED; }
  bool isDefenderWin() const { return isDefended_; }
  bool isAttackerWin() const { return !isDefended_; }
  virtual std::string defenderID() const = 0;
  bool isDDForPlayer() const;  // the player of this device is the defender

  // What that player wins.
  int rewardCoins() const { return rewardCoins_; }
  int rewardChairs() const { return rewardChairs_; }
  // The rewards that the server tells. With the check those worked out here stay, and a difference is
  // reported as an error.
  void setResultScore(const Value& score, bool checkPrevValues = false);

 protected:
  void fromObject(const Value& challenge);

  int id_ = 0, parentID_ = 0, type_ = MultiplayerGameTypeEnum::DEFAULT;
  int rewardCoins_ = 0, rewardChairs_ = 0;
  bool isDefended_ = false;
};

}  // namespace quorbel
