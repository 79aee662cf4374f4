#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "stage/TextField.h"

namespace quorbel {

// Fits texts into fields, and small work on single texts.
class TextUtils {
 public:
  static std::string replace(const std::string& text);                       // Cyrillic letters in Latin ones
  static std::string convertToFrench(const std::string& text);               // no line breaks before ? ! : |
  static std::optional<std::string> getCurrency(const std::string& locale);  // "fr_FR@currency=EUR": EUR

  // The n-th size for a text of n characters; with more characters than sizes nothing changes.
  static void chooseFontSize(TextField& field, const std::string& text, const std::vector<int>& sizes);
  // As large as the longest word allows; the field shrinks the whole text further when it must.
  static void autoScaleTF(TextField& field, const std::string& text, int fontSize);
  static void restrictTF(TextField& field);  // ends a text that doesn't fit with "..."
  static void readjustTF(TextField& field, const std::string& adjust, double paddingTopBottom = 2,
                         double paddingLeftRight = 2);

  // With a value in the place of a mark: "[NAME]". "Hugo B." needs no second full stop, and "de" before
  // "Octave" becomes "d’".
  static std::string filled(std::string text, const std::string& mark, const std::string& value);
  static std::string inOneLine(std::string text);               // no line break may part it
  static std::string wholeName(const std::string& name);        // nor this, unless it fills a line by itself
  static std::string withLittleWords(const std::string& text);  // no line ends with "de" or "la"
  static std::string breakable(const std::string& text);        // compounds may part after their hyphens
  static std::string restrictString(const std::string& text, const std::string& suffix = "", int limit = 30);
  // What somebody has written, at most so long. It makes no whole text small: its very long words may break.
  static std::string readable(const std::string& text, int limit = 30);
  // The same for a text with markup: it stands there letter by letter.
  static std::string plain(const std::string& text, int limit = 30);
  static std::uint32_t versionCodeToInt(const std::string& version);  // "1.3.12": 1003012; else 0
  static bool isValidEmail(const std::string& text);
  static std::string grouped(std::int64_t number);                        // 1000023: "1 000 023"
  static std::string without(std::string text, const std::string& part);  // its first occurrence
  static std::string removeWhitepaces(const std::string& text);
  static std::string trimmed(std::string text);  // without the blanks around it
};

}  // namespace quorbel
