/*
 * Arranges an icon and a text on a wide panel, either centred as a group or at the distances given
 * to alignLeft(). The setters store their value or change the label and then run layout(), which
 * works out the whole arrangement anew.
 */
#include "ui/buttons/IconAndTextButton.h"

#include "ui/buttons/Hotspot.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {
constexpr double EDGE = 24;  // left free at each side of a long text
constexpr double FOOT = 11;  // of the background: its lower edge and shadow
}  // namespace

// width_ and height_ are declared before the parts, so their defaults are ready when the panel and
// the label are made with them.
IconAndTextButton::IconAndTextButton(std::string iconTextureName, std::string bgTextureName, std::string text,
                                     double fontSize, double scale)
    : fontSize_(fontSize * scale),
      background_(panel(bgTextureName, width_, height_)),
      icon_(picture(iconTextureName, scale)),
      hotspot_(picture("hotspot", scale)),
      label_(make<TextField>(width_, height_, std::move(text), styles::BUTTON.font, fontSize_, 0xFFFFFF)) {}

void IconAndTextButton::build() {
  BaseButton::build();
  label_->autoSize(AutoSize::Horizontal);
  light_ = make<PassingLight>();
  for (const DisplayPtr& part :
       std::initializer_list<DisplayPtr>{background_, icon_, label_, hotspot_, light_})
    addChild(part);
  layout();
}

void IconAndTextButton::text(const std::string& v) {
  label_->text(v);
  layout();
}

void IconAndTextButton::alignLeft(double icon, double text) {
  iconAt_ = icon;
  textAt_ = text;
  layout();
}

void IconAndTextButton::width(double v) {
  width_ = v;
  layout();
}

void IconAndTextButton::height(double v) {
  height_ = v;
  layout();
}

void IconAndTextButton::layout() {
  background_->width(width_);
  background_->height(height_);
  const double face = height_ - FOOT;
  label_->height(face);
  const double icon = icon_->width(), text = iconAt_ > 0 ? textAt_ : EDGE + 1.5 * icon;
  // Centred, with an icon 60 wide: the text may begin at 24 + 90 = 114, which leaves 527 - 114 -
  // 24 = 389.
  const double room = width_ - text - (iconAt_ > 0 ? EDGE / 2 : EDGE);
  // Starts from the full size each time, so that a shorter text grows again. A label 500 wide in a
  // room of 389 goes from 36 to about 28.
  label_->fontSize(fontSize_);
  if (label_->width() > room) label_->fontSize(fontSize_ * room / label_->width());
  const double left = (width_ - 1.5 * icon - label_->width()) / 2;
  icon_->place(iconAt_ > 0 ? iconAt_ - icon / 2 : left, (face - icon_->height()) / 2);
  label_->x(iconAt_ > 0 ? text : left + 1.5 * icon);
  hotspot_->visible(iconAt_ == 0);
  hotspot_->place(width_ - 22 - hotspot_->width(), 14);
  // Comes after the label has its size and place, since makeWay() reads both.
  makeWay(*hotspot_, *label_);
  light_->cover(width_, height_);
}

}  // namespace quorbel
