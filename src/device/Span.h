#pragma once

#include <algorithm>
#include <cmath>

namespace quorbel {

// Where the game's screen lies in the window, in one direction: from left to right, or from top to bottom.
struct Span {
  Span() = default;
  Span(int screen, int window, double scale)
      : screen(screen),
        window(window),
        shown(std::min(int(std::ceil(screen * scale)), window)),
        before((window - shown) / 2) {}

  double onScreen(double inWindow) const { return (inWindow - before) / shown * screen; }
  double inWindow(double onScreen) const { return onScreen / screen * shown + before; }
  // Whether the position is on the game's screen, or at most a pixel beside it.
  bool holds(double onScreen) const { return onScreen > -1 && onScreen < screen + 1; }

  int screen = 1, window = 1;  // lengths in pixels
  int shown = 1, before = 0;   // pixels of the window that show the screen, and those left black before them
  // Pixels in one of the system's points. On fine displays the system measures everything but touches in
  // points.
  double point = 1;
};

}  // namespace quorbel
