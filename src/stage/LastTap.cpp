#include "stage/LastTap.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double HERE = 44, PULL = 20;     // points
constexpr double SEEN = 0.25, READ = 0.7;  // seconds until one can know what it is, and what it costs
constexpr double CAME_IN = 0.4;            // seconds that it could be seen before it took touches
constexpr double DRUMS = 0.3;              // seconds: taps that follow one another so fast are one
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
  if (tap.isLost || pulls(start, tap.global)) return tap_.reset();
  const DisplayObject* target = hearer(tap.target.get());
  const bool drumsOn = tap_ && areNear(tap.global, tap_->at) && now_ < tap_->time + DRUMS;
  if (drumsOn && !target) {  // the one that was meant is leaving
    tap_->time = now_;
    return;
  }
  tap_ = {tap.global, now_, sharedOf(target), target ? target->name() : "", target != nullptr};
  newcomer_.reset();
}

void LastTap::watch(Stage& stage) {
  if (tap_ && now_ > tap_->time + OVER) tap_.reset();
  if (!tap_) return newcomer_.reset();
  const auto target = tap_->target.lock(), there = sharedOf(hearer(stage.touched(tap_->at)));
  if (there && there == target) return newcomer_.reset();  // it was there all the time, or is back
  const auto before = newcomer_ ? newcomer_->who.lock() : target;
  if (!there && !before) return;
  const Rectangle place =
      there ? there->parent()->matrixTo(nullptr).bounds(there->drawn()).intersected(stage.ownBounds())
            : Rectangle{};
  const bool standsStill =
      newcomer_ && there == before && areAlike(place, newcomer_->place) && !isPale(*there);
  if (!standsStill) newcomer_ = {there, place, now_};
}

void LastTap::recognised(const DisplayObject& shown) {
  Stage* stage = shown.stage();
  if (!stage) return;
  watch(*stage);
  if (newcomer_ && shown.contains(newcomer_->who.lock().get()))
    newcomer_->since = std::min(newcomer_->since, now_ - CAME_IN);
}

bool LastTap::isTooEarly(Stage& stage, Point at) {
  if (!tap_ || !areNear(at, tap_->at)) return false;
  watch(stage);
  const DisplayObject* target = hearer(stage.touched(at));
  if (!newcomer_ || !target || target == tap_->target.lock().get()) return false;
  const bool costs = isCostly(*target);
  if (!costs && !tap_->name.empty() && target->name() == tap_->name) return false;  // a cross beneath a cross
  const double stood = now_ - newcomer_->since;
  const bool drums = tap_->wasHeard && now_ < tap_->time + DRUMS;
  return stood < (costs ? READ : SEEN) || (drums && stood < DRUMMED_ON);
}

bool LastTap::holdsBack(Stage& stage, Point at) {
  held_.reset();
  if (isTooEarly(stage, at)) held_ = at;
  return holds();
}

std::optional<Point> LastTap::follow(TouchPhase phase, Point at) {
  if (phase == TouchPhase::Ended) {  // it was one more tap on what was there before
    held_.reset();
    if (tap_) tap_->time = now_;
  }
  if (!held_ || !pulls(*held_, at)) return std::nullopt;
  return std::exchange(held_, std::nullopt);
}

std::optional<Point> LastTap::pass(Stage& stage, double seconds) {
  now_ += seconds;
  watch(stage);
  if (!held_ || isTooEarly(stage, *held_)) return std::nullopt;
  return std::exchange(held_, std::nullopt);
}

}  // namespace quorbel
