#include "levels/level/Padlock.h"

#include <cmath>

#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 120, HEIGHT = 150, RIGHT_LEG = 87;  // of its picture
}

void Padlock::build() {
  touchable(false);
  bow_ = picture("lock_bow");
  body_ = picture("lock_body");
  bow_->pivotX(RIGHT_LEG);
  bow_->pivotY(HEIGHT / 2);
  body_->place(-WIDTH / 2, -HEIGHT / 2);
  addChildren(bow_, body_);
  shut(true);
}

void Padlock::shut(bool v) {
  visible(v);
  pivotY(0);
  rotation(0);
  alpha(1);
  bow_->rotation(0);
  bow_->place(RIGHT_LEG - WIDTH / 2, 0);
}

void Padlock::open(AnimationClock& clock) {
  constexpr double SPRINGS = 0.22, FALLS = 0.4, UP = 24, TURN = 0.5, DEEP = 420, LEANS = 0.5;
  shut(true);
  clock.tween(bow_.get(), SPRINGS, "easeOutBack")->y(-UP).rotation(TURN);
  auto fall = clock.tween(this, FALLS, "easeIn");  // by its pivot: its place is that of the next one
  fall->delay(SPRINGS).rotation(LEANS).alpha(0);
  fall->value(0, DEEP, [this](double deep) { pivotY(-deep); });
  fall->onComplete = {this, [this] { shut(false); }};
}

// It swings, and its body knocks against the bow.
void Padlock::rattle(AnimationClock& clock) {
  constexpr double SECONDS = 0.6, WIDEST = 0.3, SWINGS = 3, KNOCKS = 10;
  clock.removeTweens(this);
  clock.tween(this, SECONDS)->value(0, 1, [this](double way) {
    const double left = 1 - way, swing = std::sin(SWINGS * 2 * M_PI * way);
    rotation(WIDEST * left * swing);
    body_->y(KNOCKS * left * std::abs(swing) - HEIGHT / 2);
  });
}

}  // namespace quorbel
