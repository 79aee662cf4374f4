#pragma once

#include "core/SORepository.h"
#include "duels/ChampionVO.h"
#include "player/PlayerInfo.h"

namespace quorbel {

// A champion as the opponent in a duel. He plays at one of three strengths, but never at the one that the
// player has beaten last.
class ChampionInfo : public PlayerInfo {
 public:
  static constexpr int LOW = 1, MEDIUM = 2, HIGH = 3;
  ChampionInfo();

  void initChampion(ChampionPtr definition);
  int id() const { return definition_ ? definition_->id : -1; }
  using PlayerInfo::name;
  std::string name() const override { return definition_ ? definition_->name : ""; }
  int gender() const override { return definition_ ? definition_->gender : 1; }

  // Draws the champion's score. With the flag, the next call returns the same score again.
  int getScore(bool saveScoreAndShowAtNextTime = false) override;
  void saveNewRangeIndex();  // when the player has won: this strength isn't used in the next duel

 private:
  SORepository store_;
  ChampionPtr definition_;
  int _newRangeIndex = 0, _savedScore = -1;
};

}  // namespace quorbel
