#pragma once

#include <array>
#include <vector>

#include "core/BasicConstants.h"
#include "device/Value.h"
#include "levels/Playable.h"

namespace quorbel {

// What a recorded result has changed.
struct ProgressChange {
  bool isNew = false;   // the slot's first points, or the first win over the champion
  int id = 0;           // the slot, or the champion
  int points = 0;       // the slot now holds
  int prevPoints = -1;  // what it held; -1: nothing
};

// What the player has won on one level: the tokens of every question slot (0 to 5 points) and the results of
// the duels (1 won, 0 lost or left). -1: never played.
class LevelProgress {
 public:
  static constexpr int DUEL = 6, FULL_TOKEN = BasicConstants::TOKEN_POINTS;
  LevelProgress();

  ProgressChange addToProgress(int championIndex, int slot, int points);
  ProgressChange setProgress(int championIndex, int result);  // of the champion's duel
  void setLevelProgress(int result);                          // of the super champion's duel

  std::vector<int> duels() const;                    // up to the last one played, the super champion's at 6
  std::vector<int> tokens(int championIndex) const;  // up to the last slot played
  int beatenChampions() const;

  // Each answers with a Playable.
  int canPlayToQuestion(int championIndex, int slot) const;
  int canPlayWithChampion(int championIndex) const;
  int canPlayWithSuperChampion() const;
  int getLastOpenedChampionIndex() const;  // the one to play now; -1: the sixth is beaten
  bool isComplete() const { return super_ > 0; }

  // Two copies of one level that were played apart: each value keeps the better of both.
  bool isAheadOf(const LevelProgress& other) const;  // holds something that the other lacks
  bool takeBetter(const LevelProgress& other);       // what the other has better; true: there was something

  bool needSave = false;  // a mark of the server's: this level was not sent to it as it should be
  static LevelProgress fromObject(const Value& stored);
  Value toObject() const;

 private:
  using Champion = std::array<int, 7>;  // six slots and the duel
  static bool isPlayed(const Champion& champion);
  const Champion& champion(int index) const;

  std::array<Champion, 6> champions_;
  int super_ = -1;
};

}  // namespace quorbel
