#include "social/aboutOpponent.h"

#include "core/TextUtils.h"
#include "core/TextsEnum.h"

namespace quorbel {

std::string aboutOpponent(const std::string& text, const std::string& name, int limit) {
  std::string shown = TextUtils::plain(name, limit);
  if (TextUtils::removeWhitepaces(shown).empty()) shown = TextsEnum::yourOpponentIn(text);
  return TextUtils::filled(text, "[NAME]", "<b>" + shown + "</b>");
}

}  // namespace quorbel
