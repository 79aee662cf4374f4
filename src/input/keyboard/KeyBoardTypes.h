#pragma once

#include <string>
#include <vector>

#include "stage/Geometry.h"

namespace quorbel {

// The arrangements of the keys of a French keyboard.
class KeyBoardTypes {
 public:
  static constexpr const char *NUMERIC = "numeric", *ALPHABETS_LOWER = "alphabets_lower",
                              *ALPHABETS_UPPER = "alphabets_upper";

  // Keys that type no character. Those in braces show a picture instead of their name.
  static constexpr const char *DELETE = "{del}", *SHIFT = "{shift}", *TAB = "{tab}", *DICTATION = "{dic}",
                              *SPACE = "espace", *ENTER = "Entrée", *DIGITS = "123", *LETTERS = "ABC";

  struct Key {
    std::string id;       // what it types, or one of the names above
    std::string accents;  // offered by a long press
    Rectangle place;      // on the keyboard, in points; there are no gaps
    bool isDark = false;  // it does something instead of typing a character
    bool isOn = false;    // what it does is done, as long as it is shown
  };
  // For the present screen. Without dictation there is no key for it.
  static std::vector<Key> arranged(const std::string& type, bool dictation);

  // The arrangement that a key leads to; empty for any other key.
  static std::string after(const std::string& key, const std::string& type);
};

}  // namespace quorbel
