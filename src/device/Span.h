#pragma once

#include <algorithm>
#include <cmath>

namespace quorbel {

// The game's screen within the window, from left to right or from top to bottom.
struct Span {
  Span() = default;
  Span(int screen, int window, double scale)
      : screen(screen),
        window(window),
        shown(std::min(int(std::ceil(screen * scale)), window)),
        before((window - shown) / 2) {}

  double onScreen(double inWindow) const { return (inWindow - before) / shown * screen; }
  double inWindow(double onScreen) const { return onScreen / screen * shown + before; }
  bool holds(double onScreen) const { return onScreen > -1 && onScreen < screen + 1; }  // with its edge

  int screen = 1, window = 1;  // pixels of each
  int shown = 1, before = 0;   // pixels of the window that show the screen, and those left black before them
  double point = 1;            // pixels: on fine displays the system counts everything but touches in points
};

}  // namespace quorbel
