#pragma once

#include <string>

namespace quorbel {

// What the phases make of the games: which result leads on, which duels are decided beforehand, and where a
// duel ends. One row for each phase that cares.
struct PhaseRules {
  static bool endsPhase(int phase, int gameType, bool won, int index);
  static int championScore(int phase, int playerScore, int drawn);
  static std::string duelScreen(int phase, bool won);  // by the phase that the duel has led to
  static bool startsClock(int phase);                  // the countdown begins when the guide has gone
};

}  // namespace quorbel
