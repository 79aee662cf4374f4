#pragma once

#include <cstdint>

namespace quorbel {

// What sounds again and again climbs: things that pop up in a row become a run of notes. Do, ré, fa and sol
// are at home in every music of the game.
class PitchLadder {
 public:
  double next(std::int64_t now) {  // how much higher than the first it sounds now; milliseconds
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
