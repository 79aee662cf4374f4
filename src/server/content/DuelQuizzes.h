#pragma once

#include "device/Database.h"
#include "server/content/QuizzVO.h"
#include "server/content/ThemeVO.h"

namespace quorbel {

// The quizzes that are offered in a duel, and their themes in the same order.
struct DuelQuizzes {
  static constexpr std::size_t COUNT = 4;

  std::vector<ThemeVO> themes;
  std::vector<QuizzVO> quizzes;

  explicit DuelQuizzes(const Database::Rows& rows) : themes(rows.size()), quizzes(rows.size()) {
    for (std::size_t i = 0; i < rows.size(); ++i) {
      themes[i].parse(rows[i]);
      quizzes[i].fromObj(rows[i]);
    }
  }
};

}  // namespace quorbel
