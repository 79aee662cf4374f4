#pragma once

#include <string>
#include <string_view>

namespace quorbel {

// Works on the single characters of a text. All texts are UTF-8; broken bytes read as U+FFFD.
class Utf8 {
 public:
  static std::u32string decode(std::string_view text);
  static std::string encode(std::u32string_view characters);
  static int length(std::string_view text);                    // in characters
  static std::string lower(std::string_view text);             // see smallLetter()
  static char32_t accented(char32_t letter, char32_t accent);  // both as one character; 0 if there is none
};

}  // namespace quorbel
