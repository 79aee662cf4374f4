#pragma once

#include <optional>

#include "app/script/ScriptCommands.h"
#include "app/script/StageHand.h"

namespace quorbel {

// The commands for a script's fingers and keys. A PLACE is X Y in points of the stage, or the NAME of
// something visible.
//   wait S · tap PLACE · drag X1 Y1 X2 Y2 S · type TEXT · key NAME · background · foreground
//   away S: in the background as on a phone, where nothing of the game runs meanwhile
//   swipe PLACE: quickly to the left, half a stage far
//   wheel NOTCHES PLACE: the mouse's wheel, downwards
//   press PLACE · slide PLACE · lift: one finger, step by step
class ScriptedTouches {
 public:
  explicit ScriptedTouches(StageHand& hand) : hand_(hand) {}
  ScriptCommands commands();

 private:
  std::string at(const std::string& place, const std::function<void(Point)>& touch);
  std::string finger(TouchPhase phase, const std::string& place);
  std::string wheel(const std::string& rest);

  StageHand& hand_;
  Point pressed_;
};

}  // namespace quorbel
