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
  bad_ = split(record_.squareBad, "|");
  bad_.insert(bad_.begin(), record_.duoBad);
  duo_ = {good_[0], record_.duoBad};
  Random::shuffle(duo_);
  carre_ = bad_;
  carre_.push_back(good_[0]);
  Random::shuffle(carre_);
}

std::string Question::text() const {
  const bool cheat = PlayerSettings::inst().get(Constants::SETTINGS_SHOW_ANSWERS);
  return cheat ? record_.question + " (Answer:" + good_[0] + ")" : record_.question;
}

const std::string* Question::rightAnswer(const std::string& given, int mode) const {
  if (mode == AnswerTypeEnum::CASH) return TypedAnswer(asked(), good_, bad_).meaning(given);
  const auto found = std::ranges::find(good_, given);
  return found != good_.end() && !given.empty() ? &*found : nullptr;
}

}  // namespace quorbel
