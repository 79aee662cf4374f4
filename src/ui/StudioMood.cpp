#include "ui/StudioMood.h"

#include <algorithm>

namespace quorbel {

namespace {
constexpr double CHEERS = 1.1;  // seconds
constexpr double FALLS = 3.5;   // dusk a second
constexpr double DARKEST = 0.62, TENSEST = 0.5, BEAT = 0.5;
}  // namespace

void StudioMood::feel(const StudioNote& note) {
  dark_ = note.mood == StudioNote::GASP      ? DARKEST
          : note.mood == StudioNote::TENSION ? TENSEST * note.strength
                                             : 0;
  if (note.mood == StudioNote::CHEER) race_ = flash_ = note.strength;
  if (note.mood == StudioNote::TENSION) flash_ = BEAT;  // a heartbeat for each second
}

// Where the hall has fallen dark it only becomes light again: nobody leaps for joy after a wrong answer.
void StudioMood::greet() {
  if (dark_ == 0) race_ = flash_ = 1;
  dark_ = 0;
}

double StudioMood::advance(double seconds) {
  const double run = seconds * (1 + (FASTEST - 1) * race_);
  race_ = std::max(race_ - seconds / CHEERS, 0.0);
  flash_ = std::max(flash_ - seconds / CHEERS, 0.0);
  dusk_ = std::clamp(dark_, dusk_ - FALLS * seconds, dusk_ + FALLS * seconds);
  return run;
}

}  // namespace quorbel
