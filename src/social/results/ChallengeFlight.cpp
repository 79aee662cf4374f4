/*
 * Draws a paper plane that flies along a curve from the player's seat to the opponent's disc, with
 * dashes that light up behind it and fade. opponent() hides everything and changes the face;
 * begin() then fixes both ends of the curve and sets the time to zero. From there onFrame() only
 * adds up time, and show() works out every position, size and alpha from that one number, so no
 * state is carried from one flight to the next.
 */
#include "social/results/ChallengeFlight.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int STEPS = 30, DASHES = 10;
constexpr double DISC = 0.4, CORNER = 78, DOWN = 96, PLANE = 0.75;
constexpr double DASH = 0.6, THICK = 9;                     // part of the way from one to the next; points
constexpr double COMES = 0.9, COMING = 0.4;                 // seconds; of the opponent
constexpr double FLIES = 1.5, EVERY = 4.2, CATCHING = 0.5;  // seconds
constexpr Point START{0.765, 0.25};                         // of the seat: there the player's hand waves
constexpr double HOP = 0.16;

// The dash gets its size while it is unrotated, so that length and thickness lie along its own
// axes, and is turned only afterwards.
void drawDash(Image& dash, const Point& from, const Point& to) {
  dash.rotation(0);
  dash.width(std::hypot(to.x - from.x, to.y - from.y));
  dash.height(THICK);
  dash.rotation(std::atan2(to.y - from.y, to.x - from.x));
  dash.place((from.x + to.x) / 2, (from.y + to.y) / 2);
}

}  // namespace

void ChallengeFlight::build() {
  touchable(false);
  scale(Dimension::relativeScale());
  for (int i = 0; i < DASHES; ++i) {
    trail_.push_back(picture("soft_disc"));
    trail_.back()->centrePivot();
    addChild(trail_.back());
  }
  disc_ = make<UserAvatarIcon>();
  plane_ = picture("paper_plane");
  plane_->centrePivot();
  addChildren(plane_, disc_);  // it slips behind the disc, not over his face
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
  // The seat comes in the parent's coordinates, but the children are placed inside this scaled
  // sprite, hence the division. With x 100, width 200 and a scale of 2 the start is (100 + 153) /
  // 2 = 126.5. Only the scale is undone, so the sprite has to stay at its parent's origin.
  start_ = {(seat.x + START.x * seat.width) / scale(), (seat.y + START.y * seat.height) / scale()};
  disc_->place(Dimension::stageWidth() / scale() - CORNER, DOWN);
  time_ = 0;
  visible(true);
  show();
}

void ChallengeFlight::onFrame(double seconds) {
  if (!visible() || !awake()) return;
  time_ += seconds;
  // Time goes on even in frames that aren't drawn; since show() works from the total, skipped
  // frames don't slow the flight.
  if (stirs(STEPS)) show();
}

// Up between his hair and the column of lights, before which it would get lost, and down to the disc.
Point ChallengeFlight::at(double way) const {
  constexpr double HIGHEST = 40, BESIDE = 52;
  const Point end{disc_->x(), disc_->y()};
  // A cubic Bézier curve: the plane leaves straight upwards and comes in from the left of the
  // disc. Halfway the four points weigh 1/8, 3/8, 3/8 and 1/8.
  const Point points[] = {start_, {start_.x, HIGHEST}, {end.x - BESIDE, 10}, end};
  const double left = 1 - way;
  const double parts[] = {left * left * left, 3 * left * left * way, 3 * left * way * way, way * way * way};
  Point sum;
  for (int i = 0; i < 4; ++i) sum = {sum.x + parts[i] * points[i].x, sum.y + parts[i] * points[i].y};
  return sum;
}

void ChallengeFlight::show() {
  const double come = easing("easeOutBack")(std::clamp(time_ / COMING, 0.0, 1.0));
  // After 5.5 seconds, 4.6 have passed since the first start; less one round of 4.2 that leaves
  // 0.4, so the plane has done 0.4 / 1.5, about 27% of its way.
  const double flown = std::fmod(std::max(time_ - COMES, 0.0), EVERY), way = std::min(flown / FLIES, 1.0);
  const double caught = std::clamp((flown - FLIES) / CATCHING, 0.0, 1.0);
  // The sine goes from 0 to 1 and back while the plane is caught, so the disc swells by up to 16%
  // and returns to its size.
  disc_->scale(DISC * come * (1 + HOP * std::sin(M_PI * caught)));
  plane_->visible(time_ > COMES && way < 1);
  const Point now = at(way), next = at(way + 0.01);
  plane_->place(now.x, now.y);
  plane_->rotation(std::atan2(next.y - now.y, next.x - now.x));
  // Grows from nothing over the first fifth of the way and shrinks from 85% on, down to 0.4 of its
  // size at the disc.
  plane_->scale(PLANE * std::min({1.0, 5 * way, 0.4 + 4 * (1 - way)}));
  for (int i = 0; i < DASHES; ++i) {
    // Dash 4 lies at 0.45 of the way, which the plane passes after 0.675 seconds. It shows 0.1
    // seconds later, starts to fade at an age of 0.4 and is gone at 1.4. Even the last dash is
    // gone after 2.825 seconds, well before the next round.
    const double place = (i + 0.5) / DASHES, age = flown - place * FLIES;
    drawDash(*trail_[std::size_t(i)], at(place - DASH / 2 / DASHES), at(place + DASH / 2 / DASHES));
    trail_[std::size_t(i)]->alpha(age <= 0.1 ? 0 : std::clamp(1.4 - age, 0.0, 1.0));
  }
}

}  // namespace quorbel
