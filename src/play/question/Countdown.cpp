/*
 * Shows the seconds left and raises the alarm near the end. time() only sets the number and the
 * lamps, while tick() adds the warning, the beat and the final shake. lastTime_ holds the last
 * second counted, also while locked, and endPulse() reads it to decide about the sound.
 */
#include "play/question/Countdown.h"

#include <cmath>

#include "core/Constants.h"
#include "core/FontsEnum.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr std::uint32_t WARNING_COLOR = 0xBE1E2C, ALARM = 0xFF8A96;
constexpr int LAST = Constants::TIMER_OVER_AMINATION_THRESHOLD;  // seconds
constexpr double PULSE = 0.15, JUMP = 0.7;                       // JUMP: of a beat
}  // namespace

void Countdown::build() {
  number_ = make<TextField>(0, 0, "15", FontsEnum::DINAlternate_Bold, 72 * size_, color_);
  number_->autoSize(AutoSize::Both);
  number_->letterSpacing(-2);
  alarm_ = picture("soft_disc");
  alarm_->centrePivot();
  alarm_->color(ALARM);
  alarm_->alpha(0);
  lamps_ = make<ClockLamps>();
  lamps_->scale(size_);
  addChildren(lamps_, alarm_, number_);
  pulse_ = make<ZoomAmination>(1, PULSE);
  arrange();
}

// The number's middle stays where it is while it pulses.
void Countdown::arrange() {
  // The middle lands at minus half the box height, whatever the pulse does to the height: with a
  // box of 80 and a height of 90, y is -85 and the middle -40.
  number_->place(-number_->width() / 2, -(number_->boxHeight() + number_->height()) / 2);
  const double middle = number_->y() + number_->height() / 2;
  alarm_->y(middle);
  lamps_->y(middle);
}

void Countdown::color(std::uint32_t rgb) {
  color_ = rgb;
  number_->color(rgb);
}

void Countdown::shown(bool v) {
  number_->visible(v);
  lamps_->visible(v);
}

void Countdown::time(double seconds) {
  lastTime_ = seconds;
  // Rounded up, so 4.2 seconds show as 5, and 0 appears only when time is up.
  const int left = int(std::ceil(seconds));
  number_->text(std::to_string(left));
  lamps_->left(left);
  arrange();
}

void Countdown::tick(int left) {
  if (locked_) {
    lastTime_ = left;
    return;
  }
  const bool pulsing = pulse_->isActive() || pulse_->stopped();
  // Must come before time(), which overwrites lastTime_. A pulse that is running or coming to its
  // end isn't started twice.
  if (!pulsing && left <= LAST && lastTime_ != 0) warn();
  time(left);
  if (left == 0) shakeHead(*number_);
  if (left <= LAST) beat(left);
}

void Countdown::warn() {
  pulse_->dispose();
  pulse_->init(number_.get());
  pulse_->start();
  Game::fxSound().playFx(SoundEnum::TIK_TAK);
  number_->color(WARNING_COLOR);
}

// Light goes out from behind the number with each of the last seconds, and the number jumps, ever higher.
void Countdown::beat(int left) {
  constexpr double SECONDS = 0.8, HIGH = 5, HIGHER = 2.5, LARGE = 210;
  // The jump is 5 high at the first of the last seconds and 10 two seconds later. The light ends
  // 210 wide, times the countdown's own scale, and starts at half of that.
  const double size = size_ * LARGE / alarm_->ownBounds().width, high = HIGH + HIGHER * (LAST - left);
  const auto pulse = [this, size, high](double way) {
    alarm_->alpha(0.6 * (1 - way));
    alarm_->scale(size * (0.5 + way / 2));
    // Half a sine wave: up and down within the first 0.7 of the way, then at rest.
    number_->pivotY(way < JUMP ? high * std::sin(M_PI * way / JUMP) : 0);
  };
  Stage::current()->clock()->tween(alarm_.get(), SECONDS, "easeOut")->value(0, 1, pulse);
}

void Countdown::endPulse(bool force) {
  if (force)
    pulse_->reset();
  else
    pulse_->stop();
  if (force && !isGlobal) number_->color(color_);
  if (force) arrange();
  if (lastTime_ > 0) Game::fxSound().stop(SoundEnum::TIK_TAK);  // else its bell rings
}

void Countdown::locked(bool v) {
  // Only a real unlocking redraws the number, which then catches up with the seconds counted
  // meanwhile.
  if (std::exchange(locked_, v) && !v) time(lastTime_);
}

}  // namespace quorbel
