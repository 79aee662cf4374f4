/*
 * Turns touches and tweens into one scroll value and lays out everything from it. Both a pull and
 * a slide first call page() with the page nearest to the middle, then scroll(), which moves wall,
 * end and fader and lets show() place the two views. Views and sills are paired by index, 0 for
 * the middle, so they must be swapped together. A touch cancels the running slide; letting go
 * starts a new one to the page of rest, and a tap is raised when that completes.
 */
#include "levels/map/Corridor.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "levels/MapGeometry.h"
#include "levels/level/championFace.h"
#include "levels/map/Pelmet.h"
#include "stage/Quad.h"
#include "ui/Audience.h"

namespace quorbel {

namespace {

constexpr std::uint32_t BEHIND = 0x0B1450;
constexpr double TAP_SIZE = 360, TAP_MIDDLE = 400, PICTURES_AGAIN = 0.95, STILL = 15;

// The seated champion; what lies beside him only moves the corridor.
bool onChampion(Point p) {
  // A square of 360 units, in the middle of the stage's width and with its own middle 400 units
  // below the map's top.
  const double unit = Dimension::relativeScale(), size = TAP_SIZE * unit;
  const double middle = mapTop() + TAP_MIDDLE * unit;
  return Rectangle{(Dimension::stageWidth() - size) / 2, middle - size / 2, size, size}.contains(p);
}

}  // namespace

Corridor::Corridor(int levels, ClockPtr motion)
    : levels_(levels), plan_(Dimension::stageWidth(), mapBackgroundScale()), motion_(std::move(motion)) {
  // At least one page, since pageAt() clamps to 0 and pages - 1.
  plan_.pages = std::max(levels, 1);
}

void Corridor::build() {
  addChild(make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), BEHIND));
  // The views are added before the wall, so they lie behind it and show through its niches.
  for (std::size_t i = 0; i < views_.size(); ++i) {
    views_[i] = make<MapChampion>(i == 0 ? "_mapChampion" : "_mapChampionHelper");
    addChild(views_[i]);
  }
  wall_ = make<CorridorWall>(plan_);
  wall_->addTouchListener({this, &Corridor::onTouch});
  // Pages count from 0, so levels_ is the index of the page after the last level.
  end_ = make<CorridorEnd>(plan_, levels_);
  fader_ = make<CorridorFader>();
  const auto audience = make<Audience>();  // it looks on wherever the player goes
  audience->y(Dimension::stageHeight());
  addChildren(wall_, end_, make<Pelmet>(), audience, fader_);
}

void Corridor::pages(const std::vector<int>* open, int bright) {
  open_ = open;
  this->bright(bright);
}

void Corridor::bright(int pages) {
  bright_ = pages;
  const bool all = isOpen(levels_ - 1);
  // With 10 levels, page 10 can be reached only once page 9 is open.
  plan_.pages = std::max(levels_, 1) + (all ? 1 : 0);
  end_->visible(all);
  scroll(scroll_);
}

// A missing list or a page outside it counts as closed.
bool Corridor::isOpen(int page) const {
  return open_ && page >= 0 && page < int(open_->size()) && (*open_)[std::size_t(page)] != 0;
}

// The views change their parts when the other page comes to the middle, so neither has to be filled anew.
void Corridor::page(int v) {
  if (page_ == v) return;
  page_ = v;
  // A view's levelIndex() is its page + 1. If the neighbour shows another page, as after a far
  // jump, nothing is swapped and show() fills the views.
  if (views_[1]->levelIndex() != v + 1) return;
  std::swap(views_[0], views_[1]);
  wall_->swapSills();
}

void Corridor::goTo(int v) {
  if (slide_) slide_->cancel();
  pulled_ = false;
  // Before page(), which may swap the views: hold() speaks to the one in the middle.
  hold(false);
  canLoadAvatars_ = true;
  page(v);
  scroll(plan_.scroll(v));
}

void Corridor::slideTo(int target, double seconds, double delay, Callback<> done) {
  if (slide_) slide_->cancel();
  pulled_ = false;
  hold(false);
  slide_ = motion_->tween(this, seconds, "easeOut");
  const auto move = [this](double at) {
    // page() goes first, because scroll() measures from the page in the middle.
    page(plan_.pageAt(at));
    scroll(at);
  };
  slide_->delay(delay).value([this] { return scroll_; }, move, plan_.scroll(target));
  slide_->onUpdate = {this, &Corridor::loadAvatars};
  slide_->onComplete = std::move(done);
}

void Corridor::takesTouches(bool v) {
  wall_->touchable(v);
  if (v) return;
  // The rest of this touch may not arrive here, so the pull ends now.
  pulled_ = false;
  hold(false);
}

void Corridor::slip() {
  if (pulled_) slideTo(page_, FingerPull::SHORTEST);
}

void Corridor::scroll(double at) {
  scroll_ = at;
  wall_->scroll(at);
  end_->scroll(at);
  const double moved = at - plan_.scroll(page_);
  // With 3 bright pages and page 2 in the middle, the dark begins one page width to the right,
  // less what has been moved.
  fader_->begin((bright_ - page_) * plan_.pageWidth() - moved);
  // At rest the neighbour is the next page. The one before is shown only when pulled that way, and
  // page 0 has none.
  const int side = moved < 0 && page_ > 0 ? -1 : 1;
  show(0, page_, -moved);
  show(1, page_ + side, -moved + side * plan_.pageWidth());
}

void Corridor::show(std::size_t index, int page, double x) {
  auto& view = *views_[index];
  view.x(x);
  wall_->sill(index).x(x + Dimension::stageWidth() / 2.0);
  const bool enabled = isOpen(page);
  const bool same = view.levelIndex() == page + 1;
  if (!same) view.setLevelIndex(page + 1, canLoadAvatars_);
  // Most calls end here, having only moved the view. The open list is read each time, so a page
  // that has opened meanwhile is noticed.
  if (same && view.isEnabled() == enabled) return;
  if (isLevel(page)) view.setEnabled(enabled);
  showName(index);
}

void Corridor::refresh() {
  for (const auto& view : views_) view->reset();
  scroll(scroll_);
}

void Corridor::showNames() {
  for (std::size_t i = 0; i < views_.size(); ++i) showName(i);
}

void Corridor::showName(std::size_t index) {
  const auto& view = *views_[index];
  const bool isSomebody = isLevel(view.levelIndex() - 1);
  wall_->sill(index).owner(isSomebody ? view.schampionName() : "", superChampionFace(view.levelIndex()));
}

void Corridor::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) {
    if (slide_) slide_->cancel();
    finger_.begin(touch.global, touch.time, scroll_);
    pulled_ = true;
    // Must be set before the first move, as show() hands it to a view that gets a new page.
    canLoadAvatars_ = false;
    hold(onChampion(touch.global));
  } else if (pulled_ && touch.phase == TouchPhase::Moved) {
    const double at = finger_.move(touch.global, touch.time, plan_);
    // Held at 500, he is let go beyond 515 or below 485.
    if (std::abs(at - held_) > STILL) hold(false);
    page(plan_.pageAt(at));
    scroll(at);
  } else if (pulled_) {
    letGo(touch);
  }
}

// Who is touched gives way until the finger leaves or begins to pull.
void Corridor::hold(bool held) {
  // Only a change gets through, so hold(false) may be called at any time.
  if (std::exchange(isHeld_, held) == held) return;
  held_ = scroll_;
  current().hold(held);
}

void Corridor::letGo(const Touch& touch) {
  const auto rest = finger_.end(touch.global, touch.time, scroll_, page_, plan_);
  // The finger must both come down and leave on the champion, and a lost touch is no tap.
  const bool tap = rest.tap && !touch.isLost && onChampion(finger_.start()) && onChampion(touch.global);
  const bool stands = std::abs(plan_.scroll(rest.page) - scroll_) < 1;  // a tap is answered at once
  const auto rests = [this, tap] {
    if (tap) dispatchEvent(TAP);
  };
  slideTo(rest.page, stands ? 0 : rest.seconds, 0, {this, rests});
}

// While the finger moves the corridor nothing is fetched from the server; just before it stands still the
// champion in the middle gets his picture.
void Corridor::loadAvatars() {
  // Acts once for each pull: the flag stays set until the next touch.
  if (canLoadAvatars_ || slide_->progress() <= PICTURES_AGAIN) return;
  canLoadAvatars_ = true;
  current().updateChampionAvatarForFrameState(true);
}

}  // namespace quorbel
