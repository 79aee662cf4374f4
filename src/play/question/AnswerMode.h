#pragma once

#include <cstdint>

#include "core/AnswerTypeEnum.h"

namespace quorbel {

// How the buttons of the three answer modes look.
struct AnswerMode {
  // Size and place of a sign without a label below it.
  static constexpr double SIGN = 1.15, DISC_MIDDLE = 92.0 / 196;

  const char *icon, *sign, *label, *name;  // the sign stands on the icon; scripts find the button by its name
  std::uint32_t glow;

  static const AnswerMode& of(int answerType) {  // DUO for anything else
    static constexpr AnswerMode MODES[] = {{"duo_icon", "duo_sign", "DUO", "DUO", 0xAF302D},
                                           {"carre_icon", "carre_sign", "CARRÉ", "CARRE", 0x939EA7},
                                           {"cash_icon", "cash_sign", "CASH", "CASH", 0xF99721}};
    return MODES[answerType == AnswerTypeEnum::CARRE ? 1 : answerType == AnswerTypeEnum::CASH ? 2 : 0];
  }
};

}  // namespace quorbel
