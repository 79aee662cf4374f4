#pragma once

#include "play/question/DuelTokens.h"
#include "play/question/QuestionGameLayout.h"
#include "play/question/QuestionScreenModel.h"

namespace quorbel {

// Makes the player pay for answer modes with tokens, and shows it on the screen. Each question of a duel
// against a champion uses up one of his tokens, and those left decide which modes he can choose. In other
// games every mode is open and costs nothing.
class ModeTokens {
 public:
  ModeTokens(QuestionGameLayout& layout, const QuestionScreenModel& course)
      : layout_(layout), course_(course) {}

  void deal(const std::vector<int>& points) { tokens_.deal(points); }
  bool allows(int answerType) const { return !limitModes() || tokens_.allows(answerType); }
  void showLocks();          // locks the modes that no token allows
  void pay(int answerType);  // the player has chosen this mode
  void forfeit();            // the player has chosen no mode in time
  void improve(int bought);  // the player has bought so many better tokens

 private:
  bool isChampionGame() const;
  bool limitModes() const;  // whether tokens limit the modes: early in the tutorial they don't
  void use(int answerType);

  QuestionGameLayout& layout_;
  const QuestionScreenModel& course_;
  DuelTokens tokens_;
};

}  // namespace quorbel
