#include "tutorial/overlay/SpeechBubbleContent.h"

#include <algorithm>

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

// The longer of two that begin alike comes first.
constexpr std::string_view STRESSED[] = {
    "DUO",  "CARRÉ",  "CASH",  "Super Champion",   "Champions", "Champion",
    "Défi", "jetons", "jeton", "Crédits Question", "crédits",
};
constexpr std::string_view BEGIN = "<b><font color=\"#5A0C97\">", END = "</font></b>";

}  // namespace

std::string SpeechBubbleContent::stressed(const std::string& text) {
  std::string marked;
  for (std::size_t at = 0; at < text.size();) {
    const auto rest = std::string_view(text).substr(at);
    const auto* word = std::find_if(std::begin(STRESSED), std::end(STRESSED),
                                    [&](std::string_view known) { return rest.starts_with(known); });
    if (word == std::end(STRESSED)) {
      marked += text[at++];
    } else {
      marked.append(BEGIN).append(*word).append(END);
      at += word->size();
    }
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
