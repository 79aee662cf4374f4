#include "achievements/screen/AchievementItemRenderer.h"

#include <algorithm>
#include <cmath>

#include "achievements/screen/BadgePopup.h"
#include "core/Core.h"
#include "core/NavigationNotes.h"
#include "stage/Stage.h"
#include "ui/layout/Parts.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double ICON = 0.68, TOP = 7, BAR = 14;
constexpr double WIDTH = 182, HEIGHT = 242, FRONT = 150;  // of the shelf
constexpr Rectangle SHADOW{31, 137, 120, 12};
constexpr std::uint32_t SHADE = 0x2A0654, LIGHT = 0xFFE9A8;
constexpr double RAYS = 210, FAINT = 0.45;
constexpr double NAME = 54, NAME_EDGE = 4, ABOVE = 0, BELOW = 11;  // the last two around the name
constexpr double STAR = 0.7, SEAT = 33;                            // its scale; the disc below it
constexpr double ALL_THERE = 1.2, WAVE = 0.1;  // seconds: until all have popped in; from one to the next
constexpr double GLEAMS = 5, EACH = 0.4;       // between two; from one to the next
constexpr int APART = 7;                       // before two gleam together
}  // namespace

Rectangle AchievementItemRenderer::ownBounds() const { return {0, 0, WIDTH, HEIGHT}; }

DisplayPtr AchievementItemRenderer::freePlace() {
  constexpr double SIZE = 112, ABOVE = TOP + 11, STRENGTH = 0.5;
  auto place = picture("avatar_background");
  place->box(SIZE, SIZE);
  place->color(SHADE);
  place->alpha(STRENGTH);
  place->place((WIDTH - SIZE) / 2, ABOVE);
  return place;
}

void AchievementItemRenderer::prepareComponents() {
  icon_ = make<AchIcon>();
  icon_->scale(ICON);
  rays_ = picture("limelight");
  rays_->color(LIGHT);
  rays_->touchable(false);
  button_ = make<BaseButton>();
  button_->addChild(icon_);
  button_->addEventListener(BaseButton::CLICK, {this, &AchievementItemRenderer::open});
  label_ = words("", styles::HINT.white(), WIDTH - 2 * NAME_EDGE, NAME);
  label_->leading(-4);
  progress_ = make<ProgressBar>(ProgressBar::GOLDEN);
  progress_->setSize(icon_->width(), BAR);
  star_ = picture("rating_star", STAR);
  seat_ = panel("bar_track", SEAT, SEAT);
  seat_->corners(SEAT / ProgressBar::GOLDEN.round);
  free_ = picture("ach_star_place", STAR);
  new_ = picture("settings_exclam");
  new_->touchable(false);
}

void AchievementItemRenderer::addChildren() {
  face_ = make<Sprite>();
  face_->addChildren(rays_, button_, label_, progress_, seat_, free_, star_, new_);
  const auto shadow = picture("soft_disc");
  shadow->color(SHADE);
  shadow->alpha(0.45);
  shadow->box(SHADOW.width, SHADOW.height);
  shadow->place(SHADOW.x, SHADOW.y);
  Sprite::addChildren(shadow, face_);
}

void AchievementItemRenderer::layout() {
  const double left = (WIDTH - icon_->width()) / 2;
  button_->place(left, TOP);
  rays_->box(RAYS, RAYS);
  rays_->place((WIDTH - RAYS) / 2, TOP + (icon_->width() - RAYS) / 2);
  label_->place(NAME_EDGE, FRONT + ABOVE);
  const double below = FRONT + ABOVE + NAME + BELOW;
  progress_->place(left, below);
  for (const DisplayPtr& part : std::vector<DisplayPtr>{seat_, free_, star_})
    part->place((WIDTH - part->width()) / 2, below + (BAR - part->height()) / 2);
  new_->place(left + icon_->width() - 0.8 * new_->width(), TOP);
}

void AchievementItemRenderer::data(std::any value) {
  BaseComponentListItemRenderer::data(std::move(value));
  const AchVO& badge = *vo();
  icon_->show(badge);
  label_->text(badge.name);
  button_->name(badge.title());
  rays_->alpha(badge.isReached() ? 1 : FAINT);
  progress_->visible(!badge.isOneTime);
  progress_->progress(std::min(badge.percent, 1.0));
  star_->visible(badge.isReached());
  seat_->visible(badge.isReached());
  free_->visible(!badge.isReached() && badge.isOneTime);
  new_->visible(badge.showExclam);
}

void AchievementItemRenderer::onAdded() {
  const ClockPtr& clock = Stage::current()->clock();
  if (std::exchange(popsIn_, false)) {
    pop_ = make<PopIn>();
    pop_->add(face_);
    pop_->hold();
    pop_->start();
    clock->delayCall({this, &AchievementItemRenderer::glory}, ALL_THERE + WAVE * index);
  }
  gleams_ = clock->delayCall({this, &AchievementItemRenderer::gleam}, GLEAMS + EACH * (index % APART), 0);
}

void AchievementItemRenderer::onRemoved() { gleams_->cancel(); }

void AchievementItemRenderer::glory() {
  if (!stage()) return;  // scrolled away
  icon_->shine();
  if (!vo()->isReached() || !vo()->showExclam) return;
  button_->hop();
  scatterStars();
}

// To both sides: above and below it there is no room on the shelf. They stop before those of its neighbours.
void AchievementItemRenderer::scatterStars() {
  constexpr double SIZE = 0.62, FLIES = 0.45, SHRINKS = 0.4, FAR = 77, TURNS = 2;  // points, seconds, radians
  const ClockPtr& clock = Stage::current()->clock();
  const Point middle = button_->middle();
  for (const double angle : {-0.76, -0.38, 0.0, 0.38, 0.76}) {
    for (const int side : {-1, 1}) {
      const auto star = picture("rating_star", SIZE);
      star->centrePivot();
      star->place(middle.x, middle.y);
      face_->addChildAt(star, face_->childIndex(button_.get()));
      clock->tween(star.get(), FLIES, "easeOut")
          ->moveTo(middle.x + side * FAR * std::cos(angle), middle.y + FAR * std::sin(angle))
          .rotation(TURNS);
      const auto shrinks = clock->tween(star.get(), SHRINKS);
      shrinks->delay(FLIES).scale(0);
      shrinks->onComplete = {star.get(), [star = star.get()] { star->removeFromParent(true); }};
    }
  }
}

void AchievementItemRenderer::gleam() {
  if (vo()->isReached() && awake()) icon_->shine();
}

void AchievementItemRenderer::open() {
  vo()->showExclam = false;
  new_->visible(false);
  Core::sendNotification(ShowPopupNote(BadgePopup::NAME, {BadgePopup::VO(vo())}));
}

}  // namespace quorbel
