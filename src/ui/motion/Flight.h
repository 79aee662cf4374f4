#pragma once

#include <vector>

#include "device/Callback.h"
#include "stage/Sprite.h"

namespace quorbel {

// Lets things that the player has got, like credits, fly to where they are counted. They come out of one
// place on the stage, one after another and above everything else. `landed` is called for each of them.
class Flight : public Sprite {
 public:
  static constexpr double SECONDS = 0.75;  // how long each of them flies
  Flight(const char* picture, Point from, const DisplayObject& to, Callback<> landed);
  void start(const std::vector<double>& landings);  // when each lands, in seconds after the first one
  bool hurry();                                     // lets all the others land at once; false: there are none

 private:
  void send(int number, double after);
  void dash(DisplayObject& thing, double after);
  void land(DisplayObject& thing);

  const char* picture_;
  Point from_, to_;
  Callback<> landed_;
};

}  // namespace quorbel
