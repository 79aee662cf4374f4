#pragma once

#include <optional>

#include "stage/Touch.h"

namespace quorbel {

// What is seen of the settings panel. Closed: only its tab. Fast: the column of buttons. Full: also a page.
enum class PanelState { Closed, Fast, Full };

// Works out where the settings panel is while a finger drags it, and which state it takes afterwards.
// `offset` is 0 while the panel is closed and becomes negative as it moves to the left.
class PanelMotion {
 public:
  static constexpr double FLICK = 500;  // points a second
  static constexpr double TAP = 20;     // points that the finger may stray in a tap

  PanelMotion(double column, double page) : column_(column), page_(page) {}

  double placeOf(PanelState state) const;
  void drag(const Touch& touch);  // moves the offset with the finger, and notices when a tap becomes a swipe
  // Returns the panel's next state when the finger is lifted, or none after a tap beside the tab.
  std::optional<PanelState> release(const Touch& touch, bool onTab) const;

  PanelState state = PanelState::Closed;
  double offset = 0;
  bool isSwipe = false;

 private:
  double column_, page_, start_ = 0;
};

}  // namespace quorbel
