#include "device/Utf8.h"

#include <hb.h>

namespace quorbel {

namespace {

constexpr char32_t BROKEN = 0xFFFD;

// Ranges in which an even (or odd) capital is followed by its small letter.
bool inPairs(char32_t c, bool& evenCapital) {
  const bool odd = (c >= 0x139 && c <= 0x148) || (c >= 0x179 && c <= 0x17E);
  evenCapital = !odd;
  return odd || (c >= 0x100 && c <= 0x177 && c != 0x130 && c != 0x131 && c != 0x138) ||
         (c >= 0x1E00 && c <= 0x1E95) || (c >= 0x1EA0 && c <= 0x1EFF) || (c >= 0x460 && c <= 0x481);
}

char32_t toLower(char32_t c) {
  bool even = true;
  if ((c >= 'A' && c <= 'Z') || (c >= 0xC0 && c <= 0xDE && c != 0xD7)) return c + 32;
  if (c == 0x178) return 0xFF;
  if ((c >= 0x391 && c <= 0x3A9) || (c >= 0x410 && c <= 0x42F)) return c + 32;
  if (c >= 0x400 && c <= 0x40F) return c + 80;
  if (inPairs(c, even)) return (c % 2 == 0) == even ? c + 1 : c;
  return c;
}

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
  for (auto& c : characters) c = toLower(c);
  return encode(characters);
}

char32_t Utf8::accented(char32_t letter, char32_t accent) {
  hb_codepoint_t both = 0;
  return hb_unicode_compose(hb_unicode_funcs_get_default(), letter, accent, &both) ? both : 0;
}

}  // namespace quorbel
