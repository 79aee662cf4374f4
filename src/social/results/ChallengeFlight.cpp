#include "social/results/ChallengeFlight.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int STEPS = 30, DOTS = 16;
constexpr double DISC = 0.4, CORNER = 78, DOWN = 96, PLANE = 0.95, DOT = 22;
constexpr double COMES = 0.9, COMING = 0.4;                 // seconds; of the opponent
constexpr double FLIES = 1.9, EVERY = 4.2, CATCHING = 0.5;  // seconds
constexpr Point START{0.2, 0.5};                            // of the seat: there it takes off
constexpr double HOP = 0.16;

}  // namespace

void ChallengeFlight::build() {
  touchable(false);
  scale(Dimension::relativeScale());
  for (int i = 0; i < DOTS; ++i) {
    trail_.push_back(picture("soft_disc"));
    trail_.back()->centrePivot();
    trail_.back()->width(DOT);
    trail_.back()->height(DOT);
    addChild(trail_.back());
  }
  disc_ = make<UserAvatarIcon>();
  plane_ = picture("paper_plane");
  plane_->centrePivot();
  addChildren(disc_, plane_);
  visible(false);
  addFrameListener({this, &ChallengeFlight::onFrame});
}

void ChallengeFlight::opponent(const PlayerPtr& opponent) {
  visible(false);
  disc_->reset();
  disc_->type(AvatarBorderEnum::CHAMPION);
  disc_->playerInfo(opponent);
}

void ChallengeFlight::begin(const Rectangle& seat) {
  start_ = {(seat.x + START.x * seat.width) / scale(), (seat.y + START.y * seat.height) / scale()};
  disc_->place(Dimension::stageWidth() / scale() - CORNER, DOWN);
  time_ = 0;
  visible(true);
  show();
}

void ChallengeFlight::onFrame(double seconds) {
  if (!visible() || !awake()) return;
  time_ += seconds;
  if (stirs(STEPS)) show();
}

// Round the left side of the seat and over its back.
Point ChallengeFlight::at(double way) const {
  const Point points[] = {start_, {-30, start_.y}, {60, -60}, {disc_->x(), disc_->y()}};
  const double left = 1 - way;
  const double parts[] = {left * left * left, 3 * left * left * way, 3 * left * way * way, way * way * way};
  Point sum;
  for (int i = 0; i < 4; ++i) sum = {sum.x + parts[i] * points[i].x, sum.y + parts[i] * points[i].y};
  return sum;
}

void ChallengeFlight::show() {
  const double come = easing("easeOutBack")(std::clamp(time_ / COMING, 0.0, 1.0));
  const double flown = std::fmod(std::max(time_ - COMES, 0.0), EVERY), way = std::min(flown / FLIES, 1.0);
  const double caught = std::clamp((flown - FLIES) / CATCHING, 0.0, 1.0);
  disc_->scale(DISC * come * (1 + HOP * std::sin(M_PI * caught)));
  plane_->visible(time_ > COMES && way < 1);
  const Point now = at(way), next = at(way + 0.01);
  plane_->place(now.x, now.y);
  plane_->rotation(std::atan2(next.y - now.y, next.x - now.x));
  plane_->scale(PLANE * std::min({1.0, 5 * way, 0.4 + 4 * (1 - way)}));
  for (int i = 0; i < DOTS; ++i) {
    const double place = (i + 0.5) / DOTS, age = flown - place * FLIES;
    const Point dot = at(place);
    trail_[std::size_t(i)]->place(dot.x, dot.y);
    trail_[std::size_t(i)]->alpha(age <= 0.1 ? 0 : std::clamp(1.4 - age, 0.0, 1.0));
  }
}

}  // namespace quorbel
