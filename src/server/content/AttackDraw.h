#pragma once

#include "server/content/ContentDraws.h"
#include "server/content/DuelQuizzes.h"

namespace quorbel {

// Draws the four quizzes for an attack on a defence that another player has recorded. One is on the
// defender's theme and one on the attacker's. The object keeps itself alive until it has called back: with
// four quizzes and their themes, or with nothing if the content has no quiz on the attacker's theme.
class AttackDraw : public Object {
 public:
  // The last two parameters are the attacker's quiz and the defender's.
  using OnAttack =
      Callback<const std::vector<QuizzVO>&, const std::vector<ThemeVO>&, const QuizzVO*, const QuizzVO*>;

  AttackDraw(std::shared_ptr<ContentDraws> draws, int defenderTheme, int attackerTheme, int location,
             OnAttack done)
      : draws_(std::move(draws)),
        defender_(defenderTheme),
        attacker_(attackerTheme),
        location_(location),
        done_(std::move(done)) {}

  void start(const std::vector<int>& themes);  // the themes of the defence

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
