#pragma once

#include "server/content/ContentDraws.h"
#include "server/content/DuelQuizzes.h"

namespace quorbel {

// The four quizzes for the attack on a recorded defence, among them one of each player's theme. Lives until
// its callback has been called: with four of each, or with nothing when the content has no quiz of the
// attacker.
class AttackDraw : public Object {
 public:
  using OnAttack = Callback<const std::vector<QuizzVO>&, const std::vector<ThemeVO>&, const QuizzVO*,
                            const QuizzVO*>;  // the attacker's, the defender's

  AttackDraw(std::shared_ptr<ContentDraws> draws, int defenderTheme, int attackerTheme, int location,
             OnAttack done)
      : draws_(std::move(draws)),
        defender_(defenderTheme),
        attacker_(attackerTheme),
        location_(location),
        done_(std::move(done)) {}

  void start(const std::vector<int>& themes);  // of the defence

 private:
  using Rows = Database::Rows;

  bool has(int theme) const;
  void put(const Value& quizz);
  void addMissingThemes();
  void fillUp();
  void deliver();

  std::shared_ptr<ContentDraws> draws_;
  int defender_, attacker_, location_;
  OnAttack done_;
  std::vector<int> wanted_;  // themes still to look at, the most important first
  Rows rows_;
};

}  // namespace quorbel
