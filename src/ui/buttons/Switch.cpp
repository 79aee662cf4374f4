#include "ui/buttons/Switch.h"

#include <algorithm>

#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {
constexpr double GAP = 10, SLIDE = 0.15;
}

void Switch::build() {
  green_ = picture("switch_green_bg");
  red_ = picture("switch_red_bg");
  handle_ = picture("switch_handle");
  if (switchWidth <= 0) switchWidth = green_->width();
  label_ = make<TextField>(std::max(0.0, switchWidth - green_->width() - GAP), TEXT_HEIGHT, firstText_,
                           styles::CAPTION.font, styles::CAPTION.size, styles::CAPTION.color);
  label_->hAlign(Align::Left);
  label_->autoScale(true);
  addChildren(label_, green_, red_, handle_);
  place();
}

void Switch::isActive(bool v) {
  const double from = handle_->x();
  active_ = v;
  place();
  if (!stage() || handle_->x() == from) return;
  stage()->clock()->tween(handle_.get(), SLIDE, "easeOut")->x(handle_->x());
  handle_->x(from);
}

void Switch::place() {
  if (auto* shown = Stage::current()) shown->clock()->removeTweens(handle_.get());
  const auto& track = active_ ? green_ : red_;
  green_->visible(active_);
  red_->visible(!active_);
  for (const auto& part : {green_, red_})
    part->place(switchWidth - part->width(), (label_->height() - part->height()) / 2);
  handle_->place(active_ ? track->x() - 2 : switchWidth - handle_->width() + 2,
                 (label_->height() - handle_->height()) / 2);
}

void Switch::textHeight(double v) {
  label_->height(v);
  place();
}

}  // namespace quorbel
