#include "stage/LastTap.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double HERE = 44, PULL = 20;     // points
constexpr double SEEN = 0.25, READ = 0.7;  // seconds: until one can know what it is, and what it costs
constexpr double CAME_IN = 0.4;            // seconds: so long it could be seen before it took touches
constexpr double GOING_ON = 0.3;           // seconds: taps that follow one another so fast are one
constexpr double DRUMMED_ON = 1.2;         // seconds: whoever still drums on it then does mean it
constexpr double OVER = 2;                 // seconds: after that a tap is a new one
constexpr double PALE = 0.5, GROWTH = 0.25;

double between(Point a, Point b) { return std::hypot(a.x - b.x, a.y - b.y); }
bool areNear(Point a, Point b) { return between(a, b) < HERE; }
bool pulls(Point start, Point now) { return between(start, now) > PULL; }

bool areAlike(const Rectangle& a, const Rectangle& b) {
  const auto same = [](double one, double other) {
    return std::abs(one - other) <= GROWTH * std::max(one, other);
  };
  return areNear(a.centre(), b.centre()) && same(a.width, b.width) && same(a.height, b.height);
}

// Only what holds others fades as a whole: what takes touches for them may be transparent.
bool isPale(const DisplayObject& object) {
  double alpha = 1;
  for (const DisplayObject* around = &object; around; around = around->parent())
    if (dynamic_cast<const Sprite*>(around)) alpha *= around->alpha();
  return alpha < PALE;
}

}  // namespace

LastTap& LastTap::inst() {
  static LastTap last;
  return last;
}

const DisplayObject* LastTap::hearer(const DisplayObject* hit) {
  while (hit && !hit->listensToTouches()) hit = hit->parent();
  return dynamic_cast<const Stage*>(hit) ? nullptr : hit;
}

void LastTap::costs(const DisplayObject& button) {
  std::erase_if(costly_, [](const auto& other) { return other.expired(); });
  costly_.push_back(sharedOf(&button));
}

bool LastTap::isCostly(const DisplayObject& target) const {
  return std::any_of(costly_.begin(), costly_.end(),
                     [&target](const auto& button) { return button.lock().get() == &target; });
}

void LastTap::count(const Touch& tap, Point start) {
  if (tap.isLost || pulls(start, tap.global)) {
    time_ = NEVER;
    return;
  }
  const DisplayObject* whom = hearer(tap.target.get());
  const bool goesOn = !whom && areNear(tap.global, at_) && now_ < time_ + GOING_ON;  // while it leaves
  time_ = now_;
  if (goesOn) return;
  at_ = tap.global;
  meant_ = there_ = sharedOf(whom);
  name_ = whom ? whom->name() : "";
  goesOn_ = whom;
  since_ = NEVER;
}

void LastTap::watch(Stage& stage) {
  if (now_ > time_ + OVER) return;
  const auto there = sharedOf(hearer(stage.touched(at_)));
  const bool isOther = there != there_.lock();
  there_ = there;
  if (there && there == meant_.lock()) {  // it was there all the time, or is back
    since_ = NEVER;
    return;
  }
  if (!isOther && (!there || since_ == NEVER)) return;
  const Rectangle place =
      there ? there->parent()->matrixTo(nullptr).bounds(there->drawn()).intersected(stage.ownBounds())
            : Rectangle{};
  if (!isOther && areAlike(place, place_) && !isPale(*there)) return;
  place_ = place;
  since_ = now_;
}

void LastTap::recognised(const DisplayObject& shown) {
  Stage* stage = shown.stage();
  if (!stage) return;
  watch(*stage);
  if (since_ != NEVER && shown.contains(there_.lock().get())) since_ = std::min(since_, now_ - CAME_IN);
}

bool LastTap::isTooEarly(Stage& stage, Point at) {
  if (now_ > time_ + OVER || !areNear(at, at_)) return false;
  watch(stage);
  const DisplayObject* target = hearer(stage.touched(at));
  if (since_ == NEVER || !target || target == meant_.lock().get()) return false;
  const bool costs = isCostly(*target);
  if (!costs && !name_.empty() && target->name() == name_) return false;  // a cross beneath a cross
  return now_ < since_ + (costs ? READ : SEEN) ||
         (goesOn_ && now_ < time_ + GOING_ON && now_ < since_ + DRUMMED_ON);
}

bool LastTap::holdsBack(Stage& stage, Point at) {
  waits_.reset();
  if (isTooEarly(stage, at)) waits_ = at;
  return holds();
}

std::optional<Point> LastTap::follow(TouchPhase phase, Point at) {
  if (phase == TouchPhase::Ended) {
    waits_.reset();
    time_ = now_;
  }
  if (!waits_ || !pulls(*waits_, at)) return std::nullopt;
  return std::exchange(waits_, std::nullopt);
}

std::optional<Point> LastTap::pass(Stage& stage, double seconds) {
  now_ += seconds;
  watch(stage);
  if (!waits_ || isTooEarly(stage, *waits_)) return std::nullopt;
  return std::exchange(waits_, std::nullopt);
}

}  // namespace quorbel
