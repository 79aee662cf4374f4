#pragma once

#include <vector>

#include "device/Callback.h"
#include "stage/Sprite.h"

namespace quorbel {

// Some of a thing (by its picture) come out of a place of the stage, one after another, and fly to the part
// where they are counted, above everything else. Whoever counts hears of each that lands.
class Flight : public Sprite {
 public:
  static constexpr double SECONDS = 0.75;  // that each of them flies
  Flight(const char* picture, Point from, const DisplayObject& to, Callback<> landed);
  void start(const std::vector<double>& landings);  // when each lands, in seconds after the first one
  bool hurry();                                     // all the rest lands at once; false: there is none

 private:
  void send(int number, double after);
  void dash(DisplayObject& thing, double after);
  void land(DisplayObject& thing);

  const char* picture_;
  Point from_, to_;
  Callback<> landed_;
};

}  // namespace quorbel
