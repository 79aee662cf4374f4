#pragma once

#include <functional>
#include <string>

#include "input/keyboard/KeyBoardTypes.h"
#include "stage/Touch.h"

namespace quorbel {

// Two quick thumbs on the game's own keyboard: ten keys a second, each pressed before the last one is lifted,
// seldom in the middle. Characters that no key offers are left out.
class Thumbs {
 public:
  using Move = std::function<void(TouchPhase phase, int finger, Point at)>;
  using Wait = std::function<void(double seconds)>;
  Thumbs(Move move, Wait wait) : move_(std::move(move)), wait_(std::move(wait)) {}

  void type(const std::string& text);

 private:
  void press(const KeyBoardTypes::Key& key);
  void lift();  // the thumb that is still down
  void slideTo(const std::string& accent);

  Move move_;
  Wait wait_;
  int thumb_ = 0;
  Point down_;
  bool isDown_ = false;
};

}  // namespace quorbel
