#pragma once

#include <optional>
#include <string>
#include <vector>

#include "play/QuestionVO.h"

namespace quorbel {

// The question in play, with its proposals in a new random order each time. The same object is
// used for all questions.
class Question {
 public:
  using Texts = std::vector<std::string>;

  void questionVO(std::optional<QuestionVO> record);  // without a record nothing changes

  int id() const { return record_.id; }
  const std::string& asked() const { return record_.question; }
  // The question as it is shown: with the answer behind it while the setting "showAnswers" is on.
  std::string text() const;
  const Texts& good() const { return good_; }    // the right answers; never empty, the first is shown
  const Texts& duo() const { return duo_; }      // two proposals
  const Texts& carre() const { return carre_; }  // four, unless the content has too few or too many
  const std::string& theme() const { return record_.theme; }
  const Texts& badAnswers() const { return bad_; }  // also those that are never shown
  // Returns the right answer that the player means when he answers in this mode; null: his answer is wrong.
  const std::string* rightAnswer(const std::string& given, int mode) const;

 private:
  QuestionVO record_;
  Texts good_{""}, duo_, carre_, bad_;
};

}  // namespace quorbel
