#include "player/GenderMaskController.h"

#include "device/Utf8.h"

namespace quorbel {

int GenderMaskController::getIntByString(const std::string& text) {
  const std::string lower = Utf8::lower(text);
  if (lower == "homme" || lower == "male") return GENDER_MAN;
  if (lower == "femme" || lower == "female") return GENDER_WOMAN;
  return 0;
}

std::string GenderMaskController::getStringByInt(int code) {
  if (code == GENDER_MAN) return GENDER_MAN_TXT;
  return code == GENDER_WOMAN ? GENDER_WOMAN_TXT : "";
}

}  // namespace quorbel
