/*
 * Splits a question's record into right answers, wrong answers and shuffled proposals, and later
 * matches a given answer against the right ones.
 */
#include "play/Question.h"

#include <algorithm>

#include "core/AnswerTypeEnum.h"
#include "core/Constants.h"
#include "core/PlayerSettings.h"
#include "device/Random.h"
#include "device/Split.h"
#include "play/answer/TypedAnswer.h"

namespace quorbel {

void Question::questionVO(std::optional<QuestionVO> record) {
  if (!record) return;
  record_ = std::move(*record);
  good_ = split(record_.good, "|");
  bad_ = {record_.duoBad};
  duo_ = carre_ = {good_[0], record_.duoBad};
  for (const std::string& text : split(record_.squareBad, "|")) {
    // "!Verdon" goes only into bad_, without its mark; a lone "!" is too short for that and is
    // offered.
    const bool isOffered = text.size() < 2 || text[0] != '!';
    bad_.push_back(isOffered ? text : text.substr(1));
    if (isOffered) carre_.push_back(text);
  }
  Random::shuffle(duo_);
  Random::shuffle(carre_);
}

std::string Question::text() const {
  const bool cheat = PlayerSettings::inst().get(Constants::SETTINGS_SHOW_ANSWERS);
  return cheat ? record_.question + " (Answer:" + good_[0] + ")" : record_.question;
}

const std::string* Question::rightAnswer(const std::string& given, int mode) const {
  if (mode == AnswerTypeEnum::CASH) return TypedAnswer(asked(), good_, bad_).meaning(given);
  // A proposal must match letter for letter. The pointer leads into good_, so don't keep it beyond
  // the next questionVO().
  const auto found = std::ranges::find(good_, given);
  return found != good_.end() && !given.empty() ? &*found : nullptr;
}

}  // namespace quorbel
