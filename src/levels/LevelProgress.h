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
  int id = 0;           // index of the slot or of the champion
  int points = 0;       // what the slot holds now
  int prevPoints = -1;  // what the slot held before; -1: nothing
};

// What the player has won on one level: the points of every question slot (0 to 5) and the results of the
// duels (1 won, 0 lost or left). -1 stands for a slot or a duel that was never played.
class LevelProgress {
 public:
  static constexpr int DUEL = 6, FULL_TOKEN = BasicConstants::TOKEN_POINTS;
  LevelProgress();

  // Adds points to a slot, up to a full token.
  ProgressChange addToProgress(int championIndex, int slot, int points);
  // Records the result of the champion's duel; a later defeat doesn't undo a win.
  ProgressChange setProgress(int championIndex, int result);
  // The same for the super champion's duel.
  void setLevelProgress(int result);

  // Returns the results of the duels up to the last one played; the super champion's is at index 6.
  std::vector<int> duels() const;
  // Returns the points of the champion's slots up to the last slot played.
  std::vector<int> tokens(int championIndex) const;
  int beatenChampions() const;

  // These return a value of Playable.
  int canPlayToQuestion(int championIndex, int slot) const;
  int canPlayWithChampion(int championIndex) const;
  int canPlayWithSuperChampion() const;
  int getLastOpenedChampionIndex() const;  // the champion to play now; -1: the sixth is beaten
  bool isComplete() const { return super_ > 0; }

  // A level may have been played on two devices. These two compare and join both copies.
  bool isAheadOf(const LevelProgress& other) const;  // this copy holds something that `other` lacks
  // Takes over each value that is better in `other`. Returns whether there was one.
  bool takeBetter(const LevelProgress& other);

  // A mark in a stored or received copy: the server must be sent this level again.
  bool needSave = false;
  static LevelProgress fromObject(const Value& stored);
  Value toObject() const;

 private:
  using Champion = std::array<int, 7>;  // the points of six slots, then the duel's result
  static bool isPlayed(const Champion& champion);
  const Champion& champion(int index) const;

  std::array<Champion, 6> champions_;
  int super_ = -1;
};

}  // namespace quorbel
