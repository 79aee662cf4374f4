/*
 * Builds two boards with twenty lamps and shows the time left as the share of them that is lit. In
 * the last seconds the unlit lamps flare up and fade instead of staying dark.
 */
#include "play/question/ClockLamps.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double BOARD_MIDDLE = 102, NEAREST = 67, APART = 17.5, SIZE = 0.85, FADE = 0.35;
constexpr std::uint32_t LIT = 0xFFF0A6, LAST = 0xFF7078;
}  // namespace

void ClockLamps::build() {
  touchable(false);
  for (const int side : {0, 1}) {
    auto& board = boards_[std::size_t(side)] = picture("header_lamps");
    board->centrePivot();
    board->x(side ? BOARD_MIDDLE : -BOARD_MIDDLE);
    addChild(board);
  }
  for (int i = 0; i < COUNT; ++i) {
    auto& lamp = lamps_[std::size_t(i)] = picture("frame_bulb", SIZE);
    lamp->centrePivot();
    // Whole-number division puts four lamps in each column, two per side: lamps 0 to 3 stand 67
    // from the middle, lamps 16 to 19 stand 137.
    const double out = NEAREST + i / 4 * APART;
    lamp->place(i % 2 ? out : -out, (i / 2 % 2 ? 0.5 : -0.5) * APART);
    lamp->color(LIT);
    addChild(lamp);
  }
}

void ClockLamps::updateTextures() {
  for (const auto& board : boards_) board->texture(textureNamed("header_lamps"));
}

void ClockLamps::left(int seconds) {
  whole_ = std::max(whole_, seconds);
  // Rounded up, so a lamp is lit while any time is left: 7 of 15 seconds give 10 lamps.
  const int lit = whole_ ? int(std::ceil(double(COUNT) * seconds / whole_)) : COUNT;
  const bool last = seconds <= Constants::TIMER_OVER_AMINATION_THRESHOLD;
  auto& clock = *Stage::current()->clock();
  for (int i = 0; i < COUNT; ++i) {
    auto& lamp = *lamps_[std::size_t(i)];
    lamp.color(last ? LAST : LIT);
    // A fade from the second before would otherwise go on changing the alpha set below.
    clock.removeTweens(&lamp);
    if (i < lit) {
      lamp.alpha(1);
    } else if (!last) {
      lamp.alpha(0);  // at once: each further frame is a whole picture to draw
    } else {
      lamp.alpha(1);  // all flare up with each of the last seconds
      clock.tween(&lamp, FADE)->alpha(0);
    }
  }
}

}  // namespace quorbel
