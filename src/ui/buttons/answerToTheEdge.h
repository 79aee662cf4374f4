#pragma once

#include "ui/motion/Jelly.h"

namespace quorbel {

// The squash draws a large button's edge away from under the finger: it answers there all the same. Once it
// has its size.
inline void answerToTheEdge(Jelly& button) { button.setHitArea({0, 0, button.width(), button.height()}); }

}  // namespace quorbel
