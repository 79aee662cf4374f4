#pragma once

#include <functional>
#include <string>

#include "app/script/StageHand.h"

namespace quorbel {

// Plays the tutorial as a willing player does: does what the guide asks, answers right, and else takes the
// next step that the screen offers. It only touches what can be touched.
class TutorialWalk {
 public:
  TutorialWalk(StageHand& hand, std::function<std::string(const std::string& how)> answer)
      : hand_(hand), answer_(std::move(answer)) {}
  std::string guide();           // waits for her and follows her until she has gone; or says what is wrong
  std::string until(int phase);  // has been reached
  std::function<void()> watch;   // looks at each step of hers; may be empty

 private:
  bool step();  // false: there was nothing to do yet
  bool tap(const std::string& name);
  bool answer();
  bool tapAny();
  bool playLevel();
  bool signUp();
  void follow();

  StageHand& hand_;
  int mode_ = 0;  // to answer in, the boldest first
  std::function<std::string(const std::string&)> answer_;
};

}  // namespace quorbel
