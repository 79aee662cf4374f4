#include "social/aboutOpponent.h"

#include "core/TextUtils.h"
#include "core/TextsEnum.h"

namespace quorbel {

std::string aboutOpponent(const std::string& text, const std::string& name, int limit) {
  std::string shown = TextUtils::plain(name, limit);
  if (TextUtils::removeWhitepaces(shown).empty()) shown = TextsEnum::yourOpponentIn(text);
  // "de" and the name stay in one line, whoever it is.
  const std::string joined = TextUtils::filled(text, "de\n[NAME]", "de [NAME]");
  return TextUtils::filled(TextUtils::filled(joined, "[NAME]", "<b>" + shown + "</b>"), " de <b>",
                           " de\u00A0<b>");
}

}  // namespace quorbel
