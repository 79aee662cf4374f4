#pragma once

#include <string>

namespace quorbel {

// How the phases of the tutorial change the games: which results begin the next phase, which duels are
// decided beforehand, and which screen follows a duel.
struct PhaseRules {
  static bool endsPhase(int phase, int gameType, bool won, int index);
  static int championScore(int phase, int playerScore, int drawn);  // `drawn`: the champion's score otherwise
  static std::string duelScreen(int phase, bool won);  // `phase`: the one that the duel's result has led to
  static bool startsClock(int phase);                  // whether the countdown begins when the guide has gone
};

}  // namespace quorbel
