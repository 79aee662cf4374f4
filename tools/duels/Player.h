#pragma once

#include <vector>

#include "core/Constants.h"
#include "core/Jeton.h"
#include "device/Random.h"
#include "play/question/DuelTokens.h"

namespace quorbel {

// A simulated player. He knows a part of the answers and types those when he may; for the others he guesses
// one of two.
struct Player {
  static constexpr int QUESTIONS = Constants::QUESTIONS_COUNT_IN_SET;
  struct Answer {
    int mode;  // an AnswerTypeEnum
    bool isRight;
    int points() const { return isRight ? Jeton::getPoints(mode) : 0; }
  };
  using Answers = std::vector<Answer>;

  double knows = 0.6;
  double types = 1;  // the share of answers he knows that he types; the others he chooses among four

  static int scoreOf(const Answers& answers) {
    int score = 0;
    for (const auto& answer : answers) score += answer.points();
    return score;
  }

  Answer answer(const DuelTokens* tokens = nullptr) const {  // without tokens any mode is allowed
    const bool known = Random::real() < knows;
    int mode = !known ? AnswerTypeEnum::DUO : wantsToType() ? AnswerTypeEnum::CASH : AnswerTypeEnum::CARRE;
    while (tokens && mode > AnswerTypeEnum::DUO && !tokens->allows(mode)) --mode;
    return {mode, known || Random::real() < 0.5};
  }

  // Plays questions until he has a token for each slot, and returns their points.
  std::vector<int> earnTokens() const {
    std::vector<int> points;
    while (int(points.size()) < QUESTIONS)
      if (const Answer given = answer(); given.isRight) points.push_back(given.points());
    return points;
  }

  // Against a super champion every answer is allowed.
  Answers duel(const std::vector<int>& points, bool isSuper) const {
    DuelTokens tokens;
    tokens.deal(points);
    Answers answers;
    for (int i = 0; i < QUESTIONS; ++i) {
      answers.push_back(answer(isSuper ? nullptr : &tokens));
      tokens.use(answers.back().mode);
    }
    return answers;
  }

 private:
  bool wantsToType() const { return types >= 1 || Random::real() < types; }
};

}  // namespace quorbel
