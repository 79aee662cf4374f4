#pragma once

namespace quorbel {

// What the map is doing, and what a touch does meanwhile.
enum class MapState {
  CORRIDOR,
  OPENING_ACTUAL,
  ZOOMING_IN,
  LEVEL_OPEN,
  UNLOCKING_CHAMPION,
  ZOOMING_OUT,
  SLIDING_TO_NEXT_LEVEL
};

struct MapTouches {
  bool corridor;  // pulls the corridor and opens a level
  bool back;      // the back button goes one step back
  bool game;      // what stands in the open level may start a game
};

constexpr MapTouches touchesIn(MapState state) {
  constexpr MapTouches TABLE[] = {
      {true, false, false},   // CORRIDOR
      {false, false, false},  // OPENING_ACTUAL: nothing else on the stage takes touches either
      {false, false, false},  // ZOOMING_IN
      {false, true, true},    // LEVEL_OPEN
      {false, false, false},  // UNLOCKING_CHAMPION
      {false, false, false},  // ZOOMING_OUT
      {false, false, false},  // SLIDING_TO_NEXT_LEVEL
  };
  return TABLE[int(state)];
}

}  // namespace quorbel
