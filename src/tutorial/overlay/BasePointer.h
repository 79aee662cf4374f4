#pragma once

#include <optional>

#include "stage/Sprite.h"

namespace quorbel {

// Shows the player where to look or to touch. It lies on the stage, and its target is a place on the stage.
class BasePointer : public Sprite {
 public:
  static constexpr int T_CIRLE = 1;   // all but the target is dark
  static constexpr int T_FINGER = 2;  // a finger taps on the target
  static constexpr int T_SLIDER = 3;  // a finger slides along it, from right to left

  struct Data {
    int type = T_FINGER;
    Rectangle target;
    std::optional<double> rotation = std::nullopt;  // of the finger, in radians
  };
  void data(const Data& v) { _data = v; }
  const Data& data() const { return _data; }

  virtual void show() = 0;  // starts it anew
  virtual void hide() = 0;

 protected:
  Data _data;
};

}  // namespace quorbel
