#include "duels/results/Fans.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr const char* SHAPES[] = {"fan_bob", "fan_hat", "fan_bun",  "fan_tails",
                                  "fan_bob", "fan_bun", "fan_tails"};
constexpr struct {
  double size, apart, high;  // how much is seen of them
  std::uint32_t lit, dull;
} ROWS[] = {{0.84, 98, 128, 0xFFFFFF, 0xA9A0C4}, {1.05, 122, 88, 0x8A74B0, 0x6E6488}};
constexpr double BODY_WIDTH = 136, SHOULDERS = 104, LARGEST = 1.35;  // wide enough to hide each other's edges
constexpr double REST = 240;                                         // of a body, below its picture

constexpr int STEPS = 15;  // a second, once it has calmed down
constexpr double PARTY = 3.8, JUMP = 34, JUMPS_A_SECOND = 2.1, CALM = 0.2;
constexpr double SINKS = 26, HEART_COMES = 1;   // seconds
constexpr double ASIDE = 0.1;                   // of the width: where somebody holds the heart up
constexpr double SMALLEST_HEART = 0.65;         // nobody holds it up where there is still less room
constexpr double HEART_TOP = 206, RISEN = 390;  // above the floor; the same of the small ones
constexpr double LEAST = 50;  // room below a button; with less nobody would be seen: they stand behind it
constexpr std::uint32_t UMBRELLAS[] = {0xFF8CC0, 0xFFCB3D, 0x4FDDEA, 0xCB6BFF};

double eased(const char* name, double way) { return easing(name)(std::clamp(way, 0.0, 1.0)); }

// Not all at once: part of a moment for each.
double late(double phase, double moment) { return moment * (phase - std::floor(phase)); }

}  // namespace

// Larger where the stage is high: there is more room below what is to be read.
void Fans::build() {
  touchable(false);
  const double high = Dimension::stageHeight() / Dimension::relativeScale() / Dimension::IPHONE5_HEIGHT;
  scale(Dimension::relativeScale() * std::min(high, LARGEST));
  width_ = Dimension::stageWidth() / scale();
  heart_ = make<Comfort>();
  addRow(0);
  addChild(heart_);  // somebody between the rows holds it
  middle_ = numChildren();
  addRow(1);
  makeRoom({});
  addFrameListener({this, &Fans::onFrame});
}

void Fans::addRow(int row) {
  const auto& look = ROWS[row];
  const int count = int(std::ceil(width_ / look.apart)) + row;  // the rows stand in each other's gaps
  for (int i = 0; i < count; ++i) {
    Fan fan;
    fan.x = width_ / 2 + (i - (count - 1) / 2.0) * look.apart;
    fan.y = fan.high = -look.high + (i * 5 % 3) * 7;
    fan.phase = i * 0.37 + row * 0.5;
    const auto shape = picture(SHAPES[std::size_t(i * 3 + row) % std::size(SHAPES)]);
    shape->x(-BODY_WIDTH / 2);
    fan.arms = picture("fan_arms");
    fan.arms->pivotX(fan.arms->width() / 2);
    fan.arms->pivotY(fan.arms->height());
    fan.arms->y(SHOULDERS);
    const auto below = picture(SHAPES[0]);  // the rest of him, for when he jumps or stands higher
    below->window({0.2, 0.9, 0.6, 0.05});
    below->box(BODY_WIDTH, REST);
    below->place(-BODY_WIDTH / 2, shape->height() - 1);
    for (const auto& part : {fan.arms, below, shape}) part->color(isLit_ ? look.lit : look.dull);
    fan.body = make<Sprite>();
    fan.body->scale(look.size);
    fan.body->addChildren(fan.arms, below, shape);
    addChild(fan.body);
    fans_.push_back(fan);
  }
}

void Fans::makeRoom(const std::vector<Rectangle>& buttons) {
  constexpr double SLOPE = 150;  // the nearest beside one duck a little
  for (auto& fan : fans_) {
    fan.y = fan.high;
    for (const auto& button : buttons) {
      if (roomBelow(button) < LEAST) continue;
      const double beside = std::abs(fan.x - button.centre().x / scale()) - button.width / scale() / 2;
      const double near = std::clamp(1 - (beside - BODY_WIDTH / 2) / SLOPE, 0.0, 1.0);
      const double ceiling = JUMP - roomBelow(button);
      fan.y = std::max(fan.y, fan.high + near * (ceiling - fan.high));
    }
  }
  double beside = std::max(2 * ASIDE * width_, Comfort::WIDTH);  // the heart's room there
  double above = beside;                                         // for those that rise from it
  for (const auto& button : buttons) {
    if (roomBelow(button) < HEART_TOP) beside = std::min(beside, button.x / scale());
    if (roomBelow(button) < RISEN) above = std::min(above, button.x / scale());
  }
  const double size = std::min(beside / Comfort::WIDTH, 1.0);
  heartFits_ = size >= SMALLEST_HEART;
  heart_->x(beside / 2);
  heart_->scale(size);
  heart_->roomAbove(above);
  settle();
}

double Fans::roomBelow(const Rectangle& button) const {
  return (Dimension::stageHeight() - button.bottom()) / scale();
}

void Fans::settle() {
  mood_ = nullptr;
  for (const auto& fan : fans_) {
    fan.body->place(fan.x, fan.y);
    fan.body->rotation(0);
    fan.arms->visible(false);
    if (fan.umbrella) fan.umbrella->visible(false);
  }
  heart_->show(0);
  if (confetti_) confetti_->stop();
}

void Fans::onFrame(double seconds) {
  if (!mood_ || !awake()) return;
  time_ += seconds;
  if (time_ < PARTY || stirs(STEPS)) (this->*mood_)(time_);
}

void Fans::cheer(AnimationClock& clock) {
  mood_ = &Fans::rejoice;
  time_ = 0;
  if (!hasConfetti_) return;
  if (!confetti_) {
    confetti_ = make<Confetti>(clock, width_, Dimension::stageHeight() / scale());
    addChildAt(confetti_, middle_);
  }
  confetti_->start();
}

void Fans::sigh(bool inTheRain) {
  mood_ = &Fans::despair;
  time_ = 0;
  if (inTheRain) giveUmbrellas();
}

// For every second one. The stick is behind the head.
void Fans::giveUmbrellas() {
  constexpr double HAND = 94;
  for (std::size_t i = 0; i < fans_.size(); i += 2) {
    auto& umbrella = fans_[i].umbrella;
    if (umbrella) continue;
    umbrella = picture("fan_umbrella");
    umbrella->pivotX(umbrella->width() / 2);
    umbrella->pivotY(umbrella->height());
    umbrella->y(HAND);
    umbrella->color(UMBRELLAS[i / 2 % std::size(UMBRELLAS)]);
    umbrella->visible(false);
    fans_[i].body->addChildAt(umbrella, 0);
  }
}

void Fans::rejoice(double seconds) {
  constexpr double THROW_UP = 0.22, CALMS = 1.2;
  const double joy = std::clamp((PARTY - seconds) / CALMS, CALM, 1.0);
  for (const auto& fan : fans_) {
    const double since = seconds - late(fan.phase, 0.25);
    if (since < 0) continue;
    const double way = M_PI * since * (JUMPS_A_SECOND + 0.25 * std::sin(fan.phase * 9));
    fan.body->y(fan.y - JUMP * joy * std::abs(std::sin(way)));
    fan.arms->visible(true);
    fan.arms->scaleY(eased("easeOutBack", since / THROW_UP));
    fan.arms->rotation(0.16 * std::sqrt(joy) * std::sin(way + fan.phase));
  }
}

void Fans::despair(double seconds) {
  constexpr double SINKING = 0.7, LEAN = 0.16, BELOW = 84;
  constexpr double OPENS = 1.3, OPENING = 0.45, SWAYS = 0.07;
  for (const auto& fan : fans_) {
    const double sunk = eased("easeOutBack", (seconds - late(fan.phase, 0.3)) / SINKING);
    fan.body->y(fan.y + std::max(SINKS - (fan.y - fan.high), 0.0) * sunk);  // who ducks is low enough
    fan.body->rotation(LEAN * sunk * std::sin(fan.phase * 7));
    if (!fan.umbrella) continue;
    const double open = (seconds - OPENS - late(fan.phase, 0.8)) / OPENING;
    fan.umbrella->visible(open > 0);
    fan.umbrella->scaleX(0.2 + 0.8 * eased("easeOutBack", open));
    fan.umbrella->scaleY(eased("easeOutBack", 2 * open));
    fan.umbrella->rotation(SWAYS * std::sin(1.7 * seconds + 9 * fan.phase));
  }
  if (hearts_ == NO_HEART || !heartFits_) return;
  heart_->y(BELOW);
  heart_->show(seconds - HEART_COMES, hearts_ == RISING_HEARTS);
}

}  // namespace quorbel
