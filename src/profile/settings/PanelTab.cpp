#include "profile/settings/PanelTab.h"

#include "core/BaseScreen.h"
#include "core/Dimension.h"
#include "stage/Quad.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double AROUND = 40, STRIP = 5;                  // the tab takes touches beside itself too
constexpr double PULLED = 1.22, PULL = 0.08, BACK = 0.5;  // how much longer it gets, and in what time
constexpr std::uint32_t HELD = 0xDCDCDC;
}  // namespace

void PanelTab::build() {
  const double r = Dimension::relativeScale(), middle = Dimension::halfStageHeight();
  const double around = AROUND * (Dimension::realScale() >= 2 ? Dimension::realScale() : 1);
  auto strip = make<Quad>(STRIP, Dimension::stageHeight(), 0);
  strip->alpha(0.01);
  strip->x(-STRIP);
  strip->name("line to swipe");

  handle_ = make<Sprite>();
  handle_->name("settings open button");
  picture_ = picture("settings_open_btn", r);
  picture_->place(-picture_->width(), middle - picture_->height() / 2);
  auto finger = make<Quad>(picture_->width() + around, picture_->height() + around);
  finger->alpha(0);
  finger->place(picture_->x() - around / 2, picture_->y() - around / 2);
  arrow_ = picture("settings_open_arrow", r);
  arrow_->centrePivot();
  arrow_->y(middle - 5 * r);
  mark_ = picture("settings_exclam", r);
  mark_->place(-mark_->width(), picture_->y() - mark_->height() / 2);
  mark_->touchable(false);
  mark(false);
  handle_->addChildren(finger, picture_, arrow_, mark_);
  addChildren(strip, handle_);
  isOpen(false);
}

void PanelTab::stand(bool v) {
  constexpr double COMES = 0.3, GOES = 0.15;
  if (std::exchange(stands_, v) == v) return;
  touchable(v);
  visible(true);
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(this);
  auto slide = clock.tween(this, v ? COMES : GOES, v ? "easeOut" : "easeIn");
  slide->delay(v ? BaseScreen::SLIDE - COMES / 2 : 0).x(v ? 0 : tabWidth());
  slide->onComplete = {this, [this] { visible(stands_); }};
}

// It gives way like rubber, its right end stays at the edge.
void PanelTab::press(bool v) {
  picture_->color(v ? HELD : 0xFFFFFF);
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(handle_.get());
  clock.tween(handle_.get(), v ? PULL : BACK, v ? "easeOut" : "easeOutElastic")->scaleX(v ? PULLED : 1);
}

void PanelTab::isOpen(bool v) {
  const double r = Dimension::relativeScale();
  arrow_->scaleX(v ? -r : r);
  arrow_->x(-picture_->width() / 2 + (v ? 5 * r : 0));
}

}  // namespace quorbel
