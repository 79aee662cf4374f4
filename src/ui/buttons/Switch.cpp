#include "ui/buttons/Switch.h"

#include "core/Dimension.h"
#include "core/Platform.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

void Switch::build() {
  green_ = picture("switch_green_bg"), red_ = picture("switch_red_bg"), handle_ = picture("switch_handle");
  for (const auto& track : {green_, red_}) {
    track->pivotX(track->width());
    track->pivotY(track->height() / 2);
  }
  handle_->pivotY(handle_->height() / 2);
  if (switchWidth <= 0) switchWidth = green_->width();

  const double r = Dimension::relativeScale();
  label_ = make<TextField>(switchWidth - green_->width(), TEXT_HEIGHT, firstText_, styles::HINT.font,
                           34 * (Platform::isIOS() ? 1 : r), styles::HINT.color);
  label_->autoSize(AutoSize::Horizontal);
  label_->x(-300 * (1 - r));
  addChild(label_);
  isActive(active_);
}

void Switch::isActive(bool v) {
  active_ = v;
  for (const auto& part : {green_, red_, handle_}) removeChild(part);
  const auto& track = v ? green_ : red_;
  const double middle = label_->height() / 2;
  track->place(switchWidth, middle);
  handle_->place(v ? switchWidth - track->width() - 2 : switchWidth - handle_->width() + 2, middle);
  addChild(track);
  addChild(handle_);
}

void Switch::textHeight(double v) {
  label_->height(v);
  isActive(active_);
}

}  // namespace quorbel
