#include "ui/buttons/SwitchIconButton.h"

#include "core/Constants.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
// With a word, which stands above the foot.
constexpr double SMALLER = 0.72, LETTERS = 23, LINE = 28, FOOT = 10;
}  // namespace

void SwitchIconButton::prepareComponents() {
  SwitchButton::prepareComponents();
  icon_ = picture(iconName_, word_.empty() ? 1 : SMALLER);
  if (!word_.empty()) label_ = words(word_, styles::BUTTON.sized(LETTERS), _img->width(), LINE);
}

void SwitchIconButton::layout() {
  SwitchButton::layout();
  const double below = label_ ? LINE + FOOT / 2 : 0;
  icon_->place(_img->x() + (_img->width() - icon_->width()) / 2,
               _img->y() + (_img->height() - below - icon_->height()) / 2);
  if (label_) label_->place(_img->x(), _img->y() + _img->height() - LINE - FOOT);
}

void SwitchIconButton::addChildren() {
  SwitchButton::addChildren();
  addChild(icon_);
  if (label_) addChild(label_);
}

void SwitchIconButton::switchModeTo(int value) {
  SwitchButton::switchModeTo(value);
  if (label_) label_->color(_state == ACTIVE ? Constants::COLOR_WHITE : Constants::COLOR_LILAC);
}

}  // namespace quorbel
