#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "stage/TextField.h"

namespace quorbel {

// Fits texts into text fields, and changes single texts for being shown.
class TextUtils {
 public:
  static std::string replace(const std::string& text);          // writes Cyrillic letters in Latin ones
  static std::string convertToFrench(const std::string& text);  // no line breaks before ? ! : |
  // Returns "EUR" for "fr_FR@currency=EUR".
  static std::optional<std::string> getCurrency(const std::string& locale);

  // Shows the text in a size that depends on its length: the first size is for one character, the second for
  // two. If the text is longer than the list, nothing changes.
  static void chooseFontSize(TextField& field, const std::string& text, const std::vector<int>& sizes);
  // Shows the text in `fontSize`, or smaller if its longest word needs that. The field makes it smaller still
  // if the whole text doesn't fit.
  static void autoScaleTF(TextField& field, const std::string& text, int fontSize);
  static void restrictTF(TextField& field);  // ends a text that doesn't fit with "..."
  // Makes the letters smaller until the text fits. `adjust` is "horizontal", "vertical" or "bothDirections".
  static void readjustTF(TextField& field, const std::string& adjust, double paddingTopBottom = 2,
                         double paddingLeftRight = 2);

  // Puts a value in the place of a mark such as "[NAME]". There is no second full stop after "Hugo B.", and
  // "de" before "Octave" becomes "d’".
  static std::string filled(std::string text, const std::string& mark, const std::string& value);
  static std::string inOneLine(std::string text);  // keeps the text on one line
  // Keeps a name on one line, unless it is too long for that.
  static std::string wholeName(const std::string& name);
  // Keeps lines from ending with a little word like "de" or "la".
  static std::string withLittleWords(const std::string& text);
  // Lets lines break after the hyphens of compound words.
  static std::string breakable(const std::string& text);
  // Cuts a text that is longer than `limit`, and ends it with "..." and the suffix.
  static std::string restrictString(const std::string& text, const std::string& suffix = "", int limit = 30);
  // Prepares a text that a player has written: cuts it at `limit`, and lets very long words break, or the
  // whole text would be shown small.
  static std::string readable(const std::string& text, int limit = 30);
  // The same for use in a text with markup: what looks like a tag is shown letter by letter.
  static std::string plain(const std::string& text, int limit = 30);
  // Returns 1003012 for "1.3.12", and 0 for what is no version.
  static std::uint32_t versionCodeToInt(const std::string& version);
  static bool isValidEmail(const std::string& text);
  static std::string grouped(std::int64_t number);  // 1000023 gives "1 000 023"
  // Removes the first `part` from the text.
  static std::string without(std::string text, const std::string& part);
  static std::string removeWhitepaces(const std::string& text);
  static std::string trimmed(std::string text);  // without spaces at its beginning and end
};

}  // namespace quorbel
