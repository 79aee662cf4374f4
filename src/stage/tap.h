#pragma once

#include "stage/Stage.h"

namespace quorbel {

// Taps the stage at this point, like one more finger.
inline void tap(Stage& stage, Point at) {
  using Kind = WindowEvent::Kind;
  constexpr int FINGER = -1;
  for (const auto kind : {Kind::TouchBegan, Kind::TouchEnded})
    stage.handle({kind, FINGER, at.x / stage.stageWidth() * Window::width(),
                  at.y / stage.stageHeight() * Window::height()});
}

}  // namespace quorbel
