#pragma once

#include "play/question/DuelTokens.h"
#include "play/question/QuestionGameLayout.h"
#include "play/question/QuestionScreenModel.h"

namespace quorbel {

// Each question of a duel against a champion costs one of the player's tokens, and they decide which modes he
// can choose. In other games every mode is open and costs nothing. What changes is seen on the screen.
class ModeTokens {
 public:
  ModeTokens(QuestionGameLayout& layout, const QuestionScreenModel& course)
      : layout_(layout), course_(course) {}

  void deal(const std::vector<int>& points) { tokens_.deal(points); }
  bool allows(int answerType) const { return !limitModes() || tokens_.allows(answerType); }
  void showLocks();          // on the modes that no token allows
  void pay(int answerType);  // the player has chosen this mode
  void forfeit();            // he has chosen none in time
  void improve(int bought);  // so many tokens

 private:
  bool isChampionGame() const;
  bool limitModes() const;  // early in the tutorial they don't yet
  void use(int answerType);

  QuestionGameLayout& layout_;
  const QuestionScreenModel& course_;
  DuelTokens tokens_;
};

}  // namespace quorbel
