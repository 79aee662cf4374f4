#pragma once

#include <functional>
#include <string>

#include "app/MainLoop.h"

namespace quorbel {

// Touches and types in place of a person, and steps the game's clock meanwhile.
class StageHand {
 public:
  explicit StageHand(MainLoop& loop) : loop_(loop) {}
  std::function<void()> eachFrame = [] {};

  void wait(double seconds);
  void send(WindowEvent::Kind kind);
  void touch(TouchPhase phase, Point at, int finger = 1);  // the game gets it in the next frame
  void tap(Point at);
  void drag(Point from, Point to, double seconds);
  void turnWheel(Point over, double notches);
  void type(const std::string& text);  // on the game's own keyboard while it is up
  void press(const std::string& key);

  bool waitForText(const std::string& text, double seconds);  // false: it didn't become visible in time
  bool waitAndTap(const std::string& name, double seconds);   // false: it couldn't be touched in time

 private:
  static void inject(WindowEvent event, Point at);

  MainLoop& loop_;
};

}  // namespace quorbel
