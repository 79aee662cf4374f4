/*
 * Turns elapsed seconds into two scores that race. The constructor adds up the steps to one point
 * beyond the lower score, and at() goes through the same steps again.
 */
#include "duels/scores/ScoreRace.h"

#include <algorithm>

namespace quorbel {

namespace {

constexpr int SLOW_START = 4, NEAR = 3;             // points
constexpr double START = 0.2, MIDDLE = 0.9;         // seconds: for each of the first points, for all between
constexpr double LAST[] = {0.25, 0.35, 0.5, 0.75};  // up to the player's score, and beyond it

}  // namespace

ScoreRace::ScoreRace(int player, int champion) : player_(player), champion_(champion) {
  // With 5 against 3, the steps to points 1 to 4 take 0.2, 0.2, 0.25 and 0.35, so decided_ is 1
  // second.
  for (int points = 1; points <= std::min(player, champion) + 1; ++points) decided_ += stepTo(points);
}

double ScoreRace::stepTo(int points) const {
  const int left = player_ - points;
  if (left < NEAR) return LAST[std::clamp(NEAR - 1 - left, 0, NEAR)];
  if (points <= SLOW_START) return START;
  // Reached only when the player has 8 points or more, so the divisor is at least 1.
  return std::min(START, MIDDLE / (player_ - NEAR - SLOW_START));
}

ScoreRace::Scores ScoreRace::at(double seconds) const {
  const int common = std::min(player_, champion_);
  if (seconds >= decided_) {
    const double part = std::min((seconds - decided_) / RUN, 1.0);
    const auto runOn = [&](int score) { return common + int((score - common) * part + 1e-9); };
    return {runOn(player_), runOn(champion_)};
  }
  int points = 0;
  for (double next = stepTo(1); points < common && next <= seconds; next += stepTo(points + 1)) ++points;
  return {points, points};
}

}  // namespace quorbel
