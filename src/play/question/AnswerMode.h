#pragma once

#include <cstdint>

#include "core/AnswerTypeEnum.h"

namespace quorbel {

// How the ways to answer look.
struct AnswerMode {
  const char *icon, *sign, *label;  // the sign goes on the icon
  std::uint32_t glow;

  static const AnswerMode& of(int answerType) {  // DUO for anything else
    static constexpr AnswerMode MODES[] = {{"duo_icon", "duo_sign", "DUO", 0xAF302D},
                                           {"carre_icon", "carre_sign", "CARRE", 0x939EA7},
                                           {"cash_icon", "cash_sign", "CASH", 0xF99721}};
    return MODES[answerType == AnswerTypeEnum::CARRE ? 1 : answerType == AnswerTypeEnum::CASH ? 2 : 0];
  }
};

}  // namespace quorbel
