#pragma once

#include "core/AnswerTypeEnum.h"
#include "core/BasicConstants.h"

namespace quorbel {

// A token that the player wins with a right answer. It is worth as many points as the answer, and has one,
// two or three colours accordingly.
struct Jeton {
  static constexpr int UNICOLOR_POINTS = BasicConstants::POINTS_FOR_DUO,
                       BICOLOR_POINTS = BasicConstants::POINTS_FOR_CARRE,
                       TRICOLOR_POINTS = BasicConstants::POINTS_FOR_CASH;

  static int getJetonType(int points) {  // 0 if no answer is worth that many points
    return points == UNICOLOR_POINTS || points == BICOLOR_POINTS || points == TRICOLOR_POINTS ? points : 0;
  }
  static int getPoints(int answerType) {  // an AnswerTypeEnum
    constexpr int points[] = {0, UNICOLOR_POINTS, BICOLOR_POINTS, TRICOLOR_POINTS};
    return answerType > 0 && answerType < 4 ? points[answerType] : 0;
  }
};

}  // namespace quorbel
