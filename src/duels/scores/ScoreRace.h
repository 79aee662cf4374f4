#pragma once

namespace quorbel {

// Two scores that count up against each other. They climb side by side, slower the nearer the player's own
// comes, so that until the one who has less stops nothing tells who that will be. Then the other runs on.
class ScoreRace {
 public:
  ScoreRace(int player, int champion);

  struct Scores {
    int player, champion;
    bool operator==(const Scores&) const = default;
  };
  Scores at(double seconds) const;
  double decided() const { return decided_; }  // seconds until one of them has stopped
  double length() const { return decided_ + RUN; }

 private:
  static constexpr double RUN = 0.5;  // the rest of the higher score
  double stepTo(int points) const;    // seconds from the point before

  int player_, champion_;
  double decided_ = 0;
};

}  // namespace quorbel
