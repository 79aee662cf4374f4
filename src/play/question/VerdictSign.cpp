#include "play/question/VerdictSign.h"

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double SIZE = 66, RIM = 76;  // of the disc's picture and of the white below it
constexpr double DISC_MIDDLE = 61.0 / 130;
constexpr Point CORNER{28, 12};  // clear of the letters, and of the screen's edge
}  // namespace

void VerdictSign::build() {
  touchable(false);
  const auto rim = picture("soft_disc");
  rim->box(RIM, RIM);
  rim->place(-RIM / 2, -RIM / 2);
  disc_->box(SIZE, SIZE);
  disc_->place(-SIZE / 2, -SIZE * DISC_MIDDLE);
  addChildren(rim, disc_);
}

void VerdictSign::mark(Sprite& answer) {
  constexpr double SECONDS = 0.35, SMALL = 0.2;
  const double size = Dimension::relativeScale();
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(this);
  answer.addChild(sharedOf(this));
  place(CORNER.x * size, CORNER.y * size);
  scale(SMALL * size);
  clock.tween(this, SECONDS, "easeOutBack")->scale(size);
}

}  // namespace quorbel
