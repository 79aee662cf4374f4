#pragma once

#include "core/Core.h"
#include "levels/LevelProgress.h"
#include "notes/BadgeNotes.h"
#include "play/GameLauncher.h"

namespace quorbel {

// Counts a finished game: records it in the player's progress, tells the tutorial, the news and the
// badges, and chooses the screen that shows the result. Each game has an object of its own, and
// count() is called once.
class GameResult : public Core {
 public:
  // `lastAnswer` is the mode of the last answer when that was right, else 0.
  GameResult(const GameLauncher& launcher, int lastAnswer)
      : launcher_(launcher), run_(launcher.run()), lastAnswer_(lastAnswer), won_(lastAnswer > 0) {}

  ShowScreenNote count() { return (this->*run_.road.count)(); }
  BadgeEvent event() const;  // for the badges; called after count()

  // count() calls one of these, depending on the type of game (see GameRoad).
  ShowScreenNote countQuestion();
  ShowScreenNote countChampionDuel();
  ShowScreenNote countSuperChampionDuel();
  ShowScreenNote countDefence();
  ShowScreenNote countAttack();
  ShowScreenNote countMission();

 private:
  void compareWithChampion();
  // Called when it is known who has won, but before a win is recorded.
  void payReward() const;
  void announceSuperChampion(const std::vector<int>& before);
  ShowScreenNote duelScreen() const;

  const GameLauncher& launcher_;
  const GameRun& run_;
  int lastAnswer_;
  bool won_;
  int championScore_ = 0;
  std::optional<ProgressChange> token_;  // what a question game has changed in its slot
};

}  // namespace quorbel
