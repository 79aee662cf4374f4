/*
 * Holds the ids of a quiz, its theme and its six questions, as read from a database row.
 */
#pragma once

#include <array>

#include "device/Value.h"

namespace quorbel {

// One quiz: six questions on a theme.
struct QuizzVO {
  int id = 0, theme_id = 0;
  int question_a_id = 0, question_b_id = 0, question_c_id = 0, question_d_id = 0, question_e_id = 0,
      question_f_id = 0;

  // Columns are found by name, so the row may hold others too, such as those that DuelQuizzes
  // reads for the theme.
  void fromObj(const Value& row) {
    const auto number = [&row](const char* column) { return int(row[column].integer()); };
    id = number("id");
    theme_id = number("theme_id");
    question_a_id = number("question_a_id");
    question_b_id = number("question_b_id");
    question_c_id = number("question_c_id");
    question_d_id = number("question_d_id");
    question_e_id = number("question_e_id");
    question_f_id = number("question_f_id");
  }

  // Keeps the order from a to f.
  std::array<int, 6> questionIDs() const {
    return {question_a_id, question_b_id, question_c_id, question_d_id, question_e_id, question_f_id};
  }
};

}  // namespace quorbel
