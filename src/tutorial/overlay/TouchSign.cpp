#include "tutorial/overlay/TouchSign.h"

#include <algorithm>
#include <cmath>

namespace quorbel {

namespace {
constexpr double BEFORE = 1, COMES = 0.2;            // seconds
constexpr double TAP = 0.45, TAPS = 2, EVERY = 2.4;  // the hand rests between two pairs
constexpr double HAND = 0.23, TIP = 52, LEAN = -0.08, RISES = 7, RING = 0.8;
constexpr Point TOUCHED{-3, -17};  // from the middle of the disc
constexpr double DISC = 0.78;
}  // namespace

void TouchSign::build() {
  name("touch sign");
  touchable(false);
  disc_ = picture("touch_disc", DISC);
  disc_->centrePivot();
  ring_ = picture("ring");
  ring_->centrePivot();
  hand_ = picture("finger", HAND);
  hand_->pivotX(TIP);
  hand_->rotation(LEAN);
  addChildren(ring_, disc_, hand_);
  addFrameListener({this, &TouchSign::onFrame});
  invite(false);
}

void TouchSign::invite(bool wanted) {
  visible(wanted);
  alpha(0);
  waited_ = 0;
}

void TouchSign::onFrame(double seconds) {
  constexpr int STEPS = 30;  // a second
  if (!visible() || !awake()) return;
  waited_ += seconds;
  const double here = waited_ - BEFORE, beat = std::fmod(here, EVERY) / TAP;
  if (here < 0 || !stirs(STEPS)) return;
  alpha(std::min(here / COMES, 1.0));
  const double away = beat < TAPS ? std::abs(std::sin(M_PI * beat)) : 0;
  hand_->place(TOUCHED.x - RISES * away * std::sin(LEAN), TOUCHED.y + RISES * away * std::cos(LEAN));
  // It spreads from the disc that the finger has just touched.
  const double spread = beat >= 1 && beat < TAPS + 1 ? std::fmod(beat, 1) : 1;
  ring_->scale(RING * (0.2 + 0.8 * spread));
  ring_->alpha(1 - spread);
}

}  // namespace quorbel
