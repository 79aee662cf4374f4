#pragma once

#include <optional>

#include "stage/Touch.h"

namespace quorbel {

enum class PanelState { Closed, Fast, Full };  // the tab alone; the column; the column and a page

// How the panel stands, and where a finger that drags it leaves it. Its offset is 0 while it is closed and
// grows to the left; whoever shows it copies the offset and springs to the place of a new state.
class PanelMotion {
 public:
  static constexpr double FLICK = 500;  // points a second
  static constexpr double TAP = 20;     // points that the finger may stray in a tap

  PanelMotion(double column, double page) : column_(column), page_(page) {}

  double placeOf(PanelState state) const;
  void drag(const Touch& touch);  // the panel follows; a swipe begins once the finger has left its place
  // Where the panel goes now that the finger is lifted; nowhere for a tap beside the tab.
  std::optional<PanelState> release(const Touch& touch, bool onTab) const;

  PanelState state = PanelState::Closed;
  double offset = 0;
  bool isSwipe = false;

 private:
  double column_, page_, start_ = 0;
};

}  // namespace quorbel
