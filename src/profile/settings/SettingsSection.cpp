#include "profile/settings/SettingsSection.h"

#include "ui/layout/Parts.h"

namespace quorbel {

void SettingsSection::build() {
  constexpr double BULB = 0.8, APART = 24, INSET = 14, BESIDE = 20;
  const auto title = words(title_, styles::BUTTON.white().sized(28), width_, HEAD);
  addChildren(title, parts_);
  parts_->y(HEAD);
  for (const double side : {-1, 1}) {
    for (double x = width_ / 2 - INSET; x > title->textBounds().width / 2 + BESIDE; x -= APART) {
      auto bulb = picture("frame_bulb", BULB);
      bulb->centrePivot();
      bulb->place(width_ / 2 + side * x, title->height() / 2);
      addChild(bulb);
    }
  }
}

int SettingsSection::rows() const {
  int seen = 0;
  for (int i = 0; i < parts_->numChildren(); ++i) seen += parts_->childAt(i)->visible();
  return seen;
}

}  // namespace quorbel
