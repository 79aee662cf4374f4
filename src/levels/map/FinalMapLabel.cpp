/*
 * Puts a text on a picture: the words get 400 by 281, which is 448 by 329 less EDGE on both sides.
 */
#include "levels/map/FinalMapLabel.h"

#include "ui/NamePlate.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 448, HEIGHT = 329, EDGE = 24;
}

void FinalMapLabel::build() {
  touchable(false);
  addChild(boxed(words(TEXT, NamePlate::STYLE.sized(50), WIDTH - 2 * EDGE, HEIGHT - 2 * EDGE), WIDTH, HEIGHT,
                 NamePlate::PICTURE));
  pivotX(WIDTH / 2);
  pivotY(HEIGHT / 2);
}

}  // namespace quorbel
