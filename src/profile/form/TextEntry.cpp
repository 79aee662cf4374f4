/*
 * Puts one field, with an icon if there is one, into the frame of FormEntry, and leaves the
 * judging to the question's function.
 */
#include "profile/form/TextEntry.h"

namespace quorbel {

namespace {
constexpr double ICON = 14, BESIDE_ICON = 74;
}

void TextEntry::build() {
  FormEntry::build();
  const bool hasIcon = *question_.icon;
  Value style = question_.style;
  if (hasIcon) style.set("leftPadding", BESIDE_ICON);
  // Equal room on both sides keeps a centred answer in the middle.
  if (hasIcon && isCentred()) style.set("rightPadding", BESIDE_ICON);
  const Field field = addField(question_.placeholder, 0, ownBounds().width, style);
  if (!hasIcon) return;
  const auto icon = picture(question_.icon);
  icon->touchable(false);
  icon->place(ICON, field->y() + (field->height() - icon->height()) / 2);
  answer()->addChild(icon);
  joy_->addHero(icon);
}

FormEntry::Fault TextEntry::fault() {
  if (!question_.fault) return {};
  std::string answer = text();
  const std::string wrong = question_.fault(answer);
  // The tidied answer is shown even if it is wrong.
  text(answer);
  return {wrong};
}

}  // namespace quorbel
