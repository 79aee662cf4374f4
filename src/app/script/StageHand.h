#pragma once

#include <string>

#include "app/MainLoop.h"

namespace quorbel {

// Touches and types in place of a person, on a clock that it steps.
class StageHand {
 public:
  explicit StageHand(MainLoop& loop) : loop_(loop) {}

  void wait(double seconds);
  void send(WindowEvent::Kind kind);
  void tap(Point at);
  void drag(Point from, Point to, double seconds);
  void type(const std::string& text);
  void press(const std::string& key);

  bool waitForText(const std::string& text, double seconds);  // until it is visible
  bool waitAndTap(const std::string& name, double seconds);   // until it can be touched

 private:
  void touch(WindowEvent::Kind kind, Point at);

  MainLoop& loop_;
};

}  // namespace quorbel
