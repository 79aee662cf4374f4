#include "credits/gift/RewardProgressBar.h"

#include "core/Constants.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "stage/Stage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

// In the picture of the five presents.
constexpr double SPOTS[] = {14, 106, 200, 291, 428}, SPOT_TOP = 115, SPOT = 28;
constexpr double EDGES[] = {0, 76, 167, 260, 362, 484};  // of each present
constexpr double FOOT = 116;                             // what stands above it hops
constexpr double LABEL_WIDTH = 76, LABEL_HEIGHT = 30;
constexpr Point PLATE{98, 46};  // behind today's
constexpr double PLATE_CORNERS = 0.9, LETTERS = 22, LARGE_LETTERS = 24;
constexpr double TODAY[] = {1.5, 1.35, 1.3, 1.2, 1.1};  // so large is today's present: the strongest of all
static_assert(std::size(SPOTS) == RewardProgressBar::DAYS &&
              std::size(EDGES) == RewardProgressBar::DAYS + 1 && std::size(TODAY) == RewardProgressBar::DAYS);
constexpr std::uint32_t PINK = 0xED1E79, GOLD = 0xFFB31A, PALE_GOLD = 0xFFECA0;
constexpr float TAKEN = 0.5;  // so much of its colour is left to a present that the player has had
constexpr double GLOW = 190, GLOW_MIDDLE = 76, MARGIN = 26;
constexpr double DROP = 0.35, HOP = 0.16, HIGH = 22;  // seconds, points

Filter paler() {
  constexpr float WHITE = 1 - TAKEN;
  return Filter::matrix({TAKEN, 0, 0, 0, WHITE, 0, TAKEN, 0, 0, WHITE, 0, 0, TAKEN, 0, WHITE, 0, 0, 0, 1, 0});
}

// A part of the picture, in its place.
ImagePtr cut(const Rectangle& part) {
  auto image = picture("dailyreward_presents");
  const double width = image->width(), height = image->height();
  image->window({part.x / width, part.y / height, part.width / width, part.height / height});
  image->box(part.width, part.height);
  image->place(part.x, part.y);
  return image;
}

}  // namespace

void RewardProgressBar::build() {
  touchable(false);
  whole_ = picture("dailyreward_presents")->ownBounds();
  const double height = whole_.height;
  plate_ = panel("rect_white", PLATE.x, PLATE.y);
  plate_->filter(Filter::fill(PALE_GOLD));
  plate_->corners(PLATE_CORNERS);
  plate_->y(height - (LABEL_HEIGHT + PLATE.y) / 2);
  addChildren(plate_, cut({0, FOOT, whole_.width, height - FOOT}));
  glow_ = picture("limelight");
  glow_->centrePivot();
  glow_->scale(GLOW / glow_->width());
  glow_->color(GOLD);
  glow_->y(GLOW_MIDDLE);
  auto paper = make<Sprite>();  // the light ends with it
  paper->clipRect(Rectangle{-MARGIN, GLOW_MIDDLE - GLOW / 2, whole_.width + 2 * MARGIN, GLOW});
  paper->addChild(glow_);
  addChild(paper);
  for (int i = 0; i < DAYS; ++i) {
    const auto at = std::size_t(i);
    const double middle = SPOTS[i] + SPOT / 2;
    presents_[at] = cut({EDGES[i], 0, EDGES[i + 1] - EDGES[i], FOOT});
    presents_[at]->pivotX(middle - EDGES[i]);
    presents_[at]->pivotY(FOOT);
    presents_[at]->place(middle, FOOT);
    marks_[at] = picture("dailyreward_pinkMark");
    marks_[at]->centrePivot();
    marks_[at]->place(middle, SPOT_TOP + SPOT / 2);
    marks_[at]->visible(false);
    labels_[at] = words(TextsEnum::DAY + (" " + std::to_string(i + 1)), styles::HINT.sized(LETTERS),
                        LABEL_WIDTH, LABEL_HEIGHT);
    labels_[at]->color(i + 1 < DAYS ? PINK : Constants::COLOR_WHITE);
    labels_[at]->place(middle - LABEL_WIDTH / 2, height - 2 - LABEL_HEIGHT);
    addChildren(presents_[at], marks_[at], labels_[at]);
  }
}

void RewardProgressBar::setProgress(int day) {
  day_ = day;
  for (int i = 0; i < DAYS; ++i) {
    const auto at = std::size_t(i);
    const bool isToday = i + 1 == day;
    marks_[at]->visible(i < day);
    presents_[at]->filter(i + 1 < day ? paler() : Filter());
    presents_[at]->scale(isToday ? TODAY[i] : 1);
    labels_[at]->fontName(isToday ? styles::BUTTON.font : styles::HINT.font);
    labels_[at]->fontSize(isToday ? LARGE_LETTERS : LETTERS);
  }
  const bool isDay = day >= 1 && day <= DAYS;
  glow_->visible(isDay);
  plate_->visible(isDay);
  if (!isDay) return;
  const double middle = SPOTS[day - 1] + SPOT / 2;
  glow_->x(middle);
  plate_->x(middle - PLATE.x / 2);
}

void RewardProgressBar::awaitToday() {
  if (day_ >= 1 && day_ <= DAYS) marks_[std::size_t(day_ - 1)]->visible(false);
}

void RewardProgressBar::reachToday() {
  if (day_ < 1 || day_ > DAYS) return;
  auto& clock = *Stage::current()->clock();
  const auto mark = marks_[std::size_t(day_ - 1)], present = presents_[std::size_t(day_ - 1)];
  mark->visible(true);
  mark->scale(4);
  mark->alpha(0);
  auto drop = clock.tween(mark.get(), DROP, "easeIn");
  drop->scale(1).alpha(1);
  drop->onComplete = {this, [] { Game::fxSound().playFx(SoundEnum::POPUP_OPEN); }};
  // It crouches, jumps, and lands a little squashed.
  const double ground = present->y(), size = present->scaleY();
  struct Move {
    double y, scaleX, scaleY;
    const char* easing;
  };
  constexpr Move MOVES[] = {{0, 1.12, 0.8, "easeOut"},
                            {-HIGH, 0.92, 1.14, "easeOut"},
                            {0, 1, 1, "easeIn"},
                            {0, 1.08, 0.9, "easeOut"},
                            {0, 1, 1, "easeOut"}};
  double start = DROP;
  for (const Move& move : MOVES) {
    clock.tween(present.get(), HOP, move.easing)
        ->y(ground + move.y)
        .scaleX(size * move.scaleX)
        .scaleY(size * move.scaleY)
        .delay(start);
    start += HOP;
  }
}

}  // namespace quorbel
