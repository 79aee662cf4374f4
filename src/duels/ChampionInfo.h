#pragma once

#include "core/SORepository.h"
#include "duels/ChampionVO.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// The computer's side of a duel. It plays at one of three strengths, but never at the one that the player
// beat last.
class ChampionInfo : public PlayerInfo {
 public:
  static constexpr int LOW = 1, MEDIUM = 2, HIGH = 3;
  ChampionInfo();

  void initChampion(ChampionPtr definition);
  int id() const { return definition_ ? definition_->id : -1; }
  using PlayerInfo::name;
  std::string name() const override { return definition_ ? definition_->name : ""; }
  int gender() const override { return definition_ ? definition_->gender : 1; }

  // Draws the champion's score. With the flag, the same score is given once more at the next call.
  int getScore(bool saveScoreAndShowAtNextTime = false) override;
  void saveNewRangeIndex();  // the player has won

 private:
  SORepository store_;
  ChampionPtr definition_;
  int _newRangeIndex = 0, _savedScore = -1;
};

}  // namespace quorbel
