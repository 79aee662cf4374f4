#pragma once

#include <string>
#include <vector>

#include "stage/Geometry.h"

namespace quorbel {

// The keys of the game's French keyboard, in three arrangements.
class KeyBoardTypes {
 public:
  static constexpr const char *NUMERIC = "numeric", *ALPHABETS_LOWER = "alphabets_lower",
                              *ALPHABETS_UPPER = "alphabets_upper";

  // Keys that have a name instead of a character. A name in braces isn't shown: the key has a picture.
  static constexpr const char *DELETE = "{del}", *SHIFT = "{shift}", *TAB = "{tab}", *DICTATION = "{dic}",
                              *SPACE = "espace", *ENTER = "Entrée", *DIGITS = "123", *LETTERS = "ABC";

  struct Key {
    std::string id;       // what it types, or one of the names above
    std::string accents;  // offered when the player holds the key
    Rectangle place;      // on the keyboard, in points; the keys leave no gaps
    bool isDark = false;  // the key has a name, and is darker than the others
    bool isOn = false;    // stays lit, as "shift" does while capitals are shown
  };
  // Returns the keys, with their places for the present screen. Without `dictation` the key for it is
  // missing.
  static std::vector<Key> arranged(const std::string& type, bool dictation);

  // Returns the arrangement to which this key switches from `type`. For a key that doesn't switch it is
  // empty.
  static std::string after(const std::string& key, const std::string& type);
};

}  // namespace quorbel
