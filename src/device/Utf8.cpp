#include "device/Utf8.h"

#include <hb.h>

#include <algorithm>

#include "device/smallLetter.h"

namespace quorbel {

namespace {

constexpr char32_t BROKEN = 0xFFFD;

}  // namespace

std::u32string Utf8::decode(std::string_view text) {
  std::u32string characters;
  for (std::size_t i = 0; i < text.size();) {
    const auto first = static_cast<unsigned char>(text[i++]);
    const int more = first < 0x80                    ? 0
                     : first >= 0xF0 && first < 0xF5 ? 3
                     : first >= 0xE0 && first < 0xF0 ? 2
                     : first >= 0xC2 && first < 0xE0 ? 1
                                                     : -1;
    char32_t c = more < 0 ? BROKEN : more == 0 ? first : first & (0x3F >> more);
    for (int k = 0; k < more; ++k) {
      if (i == text.size() || (text[i] & 0xC0) != 0x80) {
        c = BROKEN;
        break;
      }
      c = c << 6 | (text[i++] & 0x3F);
    }
    characters += c;
  }
  return characters;
}

std::string Utf8::encode(std::u32string_view characters) {
  std::string text;
  for (const char32_t c : characters) {
    if (c < 0x80) {
      text += char(c);
    } else if (c < 0x800) {
      text += {char(0xC0 | c >> 6), char(0x80 | (c & 0x3F))};
    } else if (c < 0x10000) {
      text += {char(0xE0 | c >> 12), char(0x80 | (c >> 6 & 0x3F)), char(0x80 | (c & 0x3F))};
    } else {
      text += {char(0xF0 | c >> 18), char(0x80 | (c >> 12 & 0x3F)), char(0x80 | (c >> 6 & 0x3F)),
               char(0x80 | (c & 0x3F))};
    }
  }
  return text;
}

int Utf8::length(std::string_view text) { return int(decode(text).size()); }

std::string Utf8::lower(std::string_view text) {
  auto characters = decode(text);
  std::ranges::transform(characters, characters.begin(), smallLetter);
  return encode(characters);
}

char32_t Utf8::accented(char32_t letter, char32_t accent) {
  hb_codepoint_t both = 0;
  return hb_unicode_compose(hb_unicode_funcs_get_default(), letter, accent, &both) ? both : 0;
}

}  // namespace quorbel
