#include "profile/settings/SettingsSection.h"

#include <algorithm>
#include <cmath>

#include "ui/layout/Parts.h"

namespace quorbel {

void SettingsSection::build() {
  constexpr double BULB = 0.8, INSET = 14, BESIDE = 26, APART = 24;  // the last: about
  const auto title = words(title_, styles::BUTTON.white().sized(28), width_, HEAD);
  addChildren(title, parts_);
  parts_->y(HEAD);
  const double first = title->textBounds().width / 2 + BESIDE, last = width_ / 2 - INSET;
  const int gaps = std::max(int(std::lround((last - first) / APART)), 1);
  for (const double side : {-1, 1}) {
    for (int i = 0; i <= gaps; ++i) {
      auto bulb = picture("frame_bulb", BULB);
      bulb->centrePivot();
      bulb->place(width_ / 2 + side * std::lerp(first, last, double(i) / gaps), title->height() / 2);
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
