/*
 * Shows a message in one text field, with the game's own words bold and coloured. stressed() turns
 * the plain text into markup, field() makes a field that reads it, and layout() gives that field
 * its room.
 */
#include "tutorial/overlay/SpeechBubbleContent.h"

#include <algorithm>

#include "core/TextUtils.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

// The longer of two that begin alike comes first. Ways to answer have the colours of their signs.
constexpr const char *DEEP = "5A0C97", *RED = "C21F30", *BLUE = "47558A", *BRONZE = "A85A04";
constexpr struct {
  std::string_view word;
  const char* color = DEEP;
} STRESSED[] = {
    {"DUO", RED}, {"CARRÉ", BLUE}, {"CASH", BRONZE}, {"Super Champion"},   {"Champions"}, {"Champion"},
    {"Défi"},     {"jetons"},      {"jeton"},        {"Crédits Question"}, {"crédits"},   {"Quorinne"},
};

}  // namespace

std::string SpeechBubbleContent::stressed(const std::string& text) {
  std::string marked;
  for (std::size_t at = 0; at < text.size();) {
    const auto rest = std::string_view(text).substr(at);
    // The first match wins: if "Champion" came before "Champions", the "s" would stay plain. Upper
    // and lower case must agree, and a known word is also found at the start or in the middle of a
    // longer one.
    const auto* known = std::find_if(std::begin(STRESSED), std::end(STRESSED),
                                     [&](const auto& one) { return rest.starts_with(one.word); });
    if (known == std::end(STRESSED)) {
      marked += text[at++];
      continue;
    }
    marked.append("<b><font color=\"#").append(known->color).append("\">");
    marked.append(TextUtils::inOneLine(std::string(known->word))).append("</font></b>");
    // Goes on behind the whole word, so that the "Champion" in "Super Champion" isn't marked a
    // second time.
    at += known->word.size();
  }
  return marked;
}

TextFieldPtr SpeechBubbleContent::field() {
  auto made = words("", styles::TEXT.sized(40), 0, 0);
  made->markup(true);
  return made;
}

void SpeechBubbleContent::build() {
  touchable(false);
  _text = field();
  addChild(_text);
}

void SpeechBubbleContent::layout(const Rectangle& viewPort) {
  _text->width(viewPort.width);
  _text->height(viewPort.height);
  place(viewPort.x, viewPort.y);
}

}  // namespace quorbel
