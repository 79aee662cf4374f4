#include "profile/settings/SettingsSection.h"

#include "ui/layout/Parts.h"

namespace quorbel {

SettingsSection::SettingsSection(const char* title, double width)
    : title_(title), width_(width), card_(panel("panel_board")), parts_(make<Column>(width)) {}

void SettingsSection::build() {
  constexpr double BULB = 0.8, APART = 24, TOP = 4;
  auto title = words(title_, styles::BUTTON.white().sized(28), width_, HEAD - TOP);
  title->y(TOP);
  card_->width(width_);
  parts_->y(HEAD);
  addChildren(card_, title, parts_);
  for (const double side : {-1, 1}) {
    for (int i = 1; i <= 3; ++i) {
      auto bulb = picture("frame_bulb", BULB);
      bulb->centrePivot();
      bulb->place(width_ / 2 + side * (title->textBounds().width / 2 + i * APART), TOP + title->height() / 2);
      addChild(bulb);
    }
  }
}

void SettingsSection::arrange() {
  parts_->arrange();
  card_->height(HEAD + parts_->height() + BELOW);
}

}  // namespace quorbel
