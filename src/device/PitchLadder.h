#pragma once

#include <cstdint>

namespace quorbel {

// Raises the pitch of a sound each time it is repeated quickly, so that a row of popups plays a scale. The
// scale is do, ré, fa, sol: these notes fit all music of the game.
class PitchLadder {
 public:
  // Returns the factor by which to raise the pitch of a sound that begins at `now`, in milliseconds.
  double next(std::int64_t now) {
    step_ = now - last_ < PAUSE ? step_ + 1 : 0;
    last_ = now;
    return NOTES[step_ < TOP ? step_ : OCTAVE + step_ % OCTAVE];  // a long run repeats its upper octave
  }

 private:
  static constexpr int PAUSE = 400, OCTAVE = 4, TOP = 2 * OCTAVE;
  static constexpr double NOTES[TOP] = {1, 9 / 8.0, 4 / 3.0, 3 / 2.0, 2, 9 / 4.0, 8 / 3.0, 3};

  std::int64_t last_ = -PAUSE;
  int step_ = 0;
};

}  // namespace quorbel
