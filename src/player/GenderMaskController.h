#pragma once

#include <string>

namespace quorbel {

// Translates a gender from its text to its code and back. It understands French and the texts of the social
// network.
class GenderMaskController {
 public:
  static constexpr int GENDER_MAN = 1, GENDER_WOMAN = 2;  // 0: not given
  static constexpr const char *GENDER_MAN_TXT = "Homme", *GENDER_WOMAN_TXT = "Femme";

  static int getIntByString(const std::string& text);
  static std::string getStringByInt(int code);
  static bool validate(const std::string& text) { return getIntByString(text) != 0; }
};

}  // namespace quorbel
