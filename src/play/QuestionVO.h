#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// A question as the content holds it.
struct QuestionVO {
  int id = 0;
  std::string question;
  std::string good;    // right answers joined by "|"; proposals show the first
  std::string duoBad;  // the wrong answer of DUO, also offered in CARRE
  // The other two wrong answers of CARRE, joined by "|". One with a "!" before it, like "!Verdon", is never
  // shown, but refused when somebody types it.
  std::string squareBad;
  std::string theme;
  int quizzID = 0;  // the quiz that it belongs to; 0: none

  void parse(const Value& row) {
    id = int(row["id"].integer());
    question = row["text"].text();
    good = row["good_answer"].text();
    duoBad = row["duo_bad_answer"].text();
    squareBad = row["square_bad_answers"].text();
    theme = row["theme_id"].text();
  }
  bool canBeAsked() const { return !question.empty() && !good.empty() && !duoBad.empty(); }
};

}  // namespace quorbel
