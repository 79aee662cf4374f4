#include "social/aboutOpponent.h"

#include <cctype>

#include "core/TextUtils.h"
#include "core/TextsEnum.h"

namespace quorbel {

std::string aboutOpponent(const std::string& text, const std::string& name, int limit) {
  std::string shown = TextUtils::plain(name, limit);
  if (TextUtils::removeWhitepaces(shown).empty()) {
    shown = TextsEnum::YOUR_OPPONENT;
    if (text.starts_with("[NAME]")) shown[0] = char(std::toupper(shown[0]));
  }
  return TextUtils::filled(text, "[NAME]", "<b>" + shown + "</b>");
}

}  // namespace quorbel
