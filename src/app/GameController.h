#pragma once

#include "core/AbstractModel.h"

namespace quorbel {

struct StartGameNote;

// Turns the notes that ask for a game into the commands that start it, and a reset of the player's progress
// into the resets of everything that keeps player data. Whoever comes back to the game, or logs in, may be
// owed a gift of the day.
class GameController : public AbstractModel {
 public:
  static GameController& instance();  // listens from the first access on

 protected:
  void build() override;

 private:
  void onStartGame(const StartGameNote& note);
  void onReinit();
};

}  // namespace quorbel
