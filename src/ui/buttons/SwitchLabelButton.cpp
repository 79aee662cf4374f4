#include "ui/buttons/SwitchLabelButton.h"

#include "ui/layout/TextStyle.h"

namespace quorbel {

Rectangle SwitchLabelButton::box() const {
  return _viewport ? *_viewport : Rectangle{_img->x(), _img->y(), _img->width(), _img->height()};
}

void SwitchLabelButton::prepareComponents() {
  SwitchButton::prepareComponents();
  label_ = make<TextField>(box().width, box().height, text_, styles::BUTTON.font, size_, colors_[INACTIVE]);
  label_->autoScale(true);
  label_->padding(14, 0);
}

void SwitchLabelButton::layout() {
  SwitchButton::layout();
  label_->place(box().x, box().y);
}

void SwitchLabelButton::addChildren() {
  SwitchButton::addChildren();
  addChild(label_);
}

void SwitchLabelButton::switchModeTo(int value) {
  SwitchButton::switchModeTo(value);
  if (label_) label_->color(colors_[_state]);
}

}  // namespace quorbel
