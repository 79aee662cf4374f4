#include "profile/settings/SettingsSection.h"

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double HEAD = 44, HIDDEN = 30;  // of the card behind: seen, and below the other
constexpr double ABOVE = 14, BELOW = 20;  // the parts
}  // namespace

SettingsSection::SettingsSection(const char* title, double width)
    : title_(title), width_(width), card_(panel("rect_white")), parts_(make<Column>(width)) {}

void SettingsSection::build() {
  auto title = words(title_, styles::BUTTON.white().sized(24), width_, HEAD);
  title->y(3);  // in the middle of what is seen of the violet one
  card_->width(width_);
  card_->y(HEAD);
  parts_->y(HEAD + ABOVE);
  addChildren(panel("rect_fiolet", width_, HEAD + HIDDEN), title, card_, parts_);
}

void SettingsSection::arrange() {
  parts_->arrange();
  card_->height(ABOVE + parts_->height() + BELOW);
}

}  // namespace quorbel
