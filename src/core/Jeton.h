#pragma once

#include "core/AnswerTypeEnum.h"
#include "core/BasicConstants.h"

namespace quorbel {

// The points of an answer, which are also those of the token it earns: one, two or three colours.
struct Jeton {
  static constexpr int UNICOLOR_POINTS = BasicConstants::POINTS_FOR_DUO,
                       BICOLOR_POINTS = BasicConstants::POINTS_FOR_CARRE,
                       TRICOLOR_POINTS = BasicConstants::POINTS_FOR_CASH;

  static int getJetonType(int points) {  // 0 when no answer brings that many
    return points == UNICOLOR_POINTS || points == BICOLOR_POINTS || points == TRICOLOR_POINTS ? points : 0;
  }
  static int getPoints(int answerType) {  // an AnswerTypeEnum
    constexpr int points[] = {0, UNICOLOR_POINTS, BICOLOR_POINTS, TRICOLOR_POINTS};
    return answerType > 0 && answerType < 4 ? points[answerType] : 0;
  }
};

}  // namespace quorbel
