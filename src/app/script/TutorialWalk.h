#pragma once

#include <functional>
#include <string>

#include "app/script/StageHand.h"

namespace quorbel {

// Plays the tutorial like a willing player: does what the guide asks, answers right, and otherwise takes the
// next step that the screen offers. It only touches what can be touched.
class TutorialWalk {
 public:
  TutorialWalk(StageHand& hand, std::function<std::string(const std::string& how)> answer)
      : hand_(hand), answer_(std::move(answer)) {}
  // Waits for the guide and does what she asks until she has gone. Returns what went wrong, or an empty text.
  std::string guide();
  std::string until(int phase);  // plays on until this phase is reached; returns the same
  std::function<void()> watch;   // called at each step of the guide; may be empty

 private:
  bool step();  // false: there was nothing to do yet
  bool tap(const std::string& name);
  bool answer();
  bool tapAny();
  bool playLevel();
  bool signUp();
  void follow();

  StageHand& hand_;
  int mode_ = 0;  // the mode to answer in: 0 is CASH, then CARRE and DUO
  std::function<std::string(const std::string&)> answer_;
};

}  // namespace quorbel
