/*
 * Joins a switch and a label into one control that raises the switch's change and click events as
 * its own. The state lives in the switch, and layout() runs again whenever the width is set, as
 * the label may then wrap to another height.
 */
#include "ui/buttons/CheckBoxButton.h"

#include <algorithm>

#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {

// No word stands alone on the last line.
std::string withoutLoneWord(std::string text) {
  // In "Play with sound" the last space becomes a no-break space, so "with sound" moves down
  // together. A text without a space stays as it is.
  const auto last = text.rfind(' ');
  return last == text.npos ? text : text.replace(last, 1, "\u00A0");
}

}  // namespace

CheckBoxButton::CheckBoxButton(std::string label, double fontSize)
    : _switch(make<SwitchButton>("switch_active_big", "switch_unactive_big")),
      _txtLabel(make<TextField>(150, 50, withoutLoneWord(std::move(label)), styles::HINT.font, fontSize,
                                styles::HINT.color)) {}

void CheckBoxButton::build() {
  _txtLabel->hAlign(Align::Left);
  _txtLabel->autoSize(AutoSize::Vertical);
  _switch->addEventListener(SwitchButton::CHANGE, {this, [this] { dispatchEvent(SwitchButton::CHANGE); }});
  _switch->addEventListener(BaseButton::CLICK, {this, [this] { dispatchEvent(BaseButton::CLICK); }});
  addChild(_switch);
  addChild(_txtLabel);
  layout();
}

void CheckBoxButton::width(double v) {
  _txtLabel->width(v - _switch->width() - GAP);
  layout();
}

// Without the touch area.
Rectangle CheckBoxButton::ownBounds() const {
  // A switch taller than the label starts above 0: with heights of 50 and 30 its y is -10, and the
  // bounds begin there.
  return {0, std::min(0.0, _switch->y()), width(), std::max(_txtLabel->height(), _switch->height())};
}

void CheckBoxButton::layout() {
  const double reach = width();
  _txtLabel->x(_switch->x() + _switch->width() + GAP);
  _switch->y((_txtLabel->height() - _switch->height()) / 2);
  _switch->setHitArea({reach / 2, 0, reach, _txtLabel->height()});
}

}  // namespace quorbel
