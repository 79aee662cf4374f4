#pragma once

#include "core/Core.h"
#include "levels/LevelProgress.h"
#include "notes/BadgeNotes.h"
#include "play/GameLauncher.h"

namespace quorbel {

// What a finished game brings: records it in the progress, tells the tutorial, the news and the badges, and
// names the screen that shows it. Made for one game; count() is called once.
class GameResult : public Core {
 public:
  // `lastAnswer` is the mode of the last answer when that was right, else 0.
  GameResult(const GameLauncher& launcher, int lastAnswer)
      : launcher_(launcher), run_(launcher.run()), lastAnswer_(lastAnswer), won_(lastAnswer > 0) {}

  ShowScreenNote count() { return (this->*run_.road.count)(); }
  BadgeEvent event() const;  // for the badges, after count()

  // One for each type of game; see GameRoad.
  ShowScreenNote countQuestion();
  ShowScreenNote countChampionDuel();
  ShowScreenNote countSuperChampionDuel();
  ShowScreenNote countDefence();
  ShowScreenNote countAttack();
  ShowScreenNote countMission();

 private:
  void compareWithChampion();
  void payReward() const;  // once it is known who has won, before that is recorded
  void announceSuperChampion(const std::vector<int>& before);
  ShowScreenNote duelScreen() const;

  const GameLauncher& launcher_;
  const GameRun& run_;
  int lastAnswer_;
  bool won_;
  int championScore_ = 0;
  std::optional<ProgressChange> token_;  // of a question game
};

}  // namespace quorbel
