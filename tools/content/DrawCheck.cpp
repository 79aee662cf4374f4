/*
 * Counts the questions and quizzes within reach of each level and compares them with what a level
 * or a duel uses up. For each level, checkDraws counts the stand-alone questions, then has
 * checkChampion count the quizzes for its champions (step 2) and its super champion (step 3).
 * Duels between players belong to no level, so they are checked once at the end.
 */
#include <algorithm>

#include "Checks.h"

namespace quorbel::content {

namespace {

// A level has 36 tokens. Who wins them among four proposals needs two answers for each, and misses some.
constexpr int questionsOfLevel = 90;
constexpr int themesOfDuel = 4;

// Both must fit: a pool with special 0 and locations "013" serves ordinary levels, but not one
// that draws from a theme.
bool serves(const Pool& pool, int special, char location) {
  return pool.special == special && pool.locations.find(location) != std::string::npos;
}

// A duel shows one quiz of the champion's own themes and three of other themes.
void checkChampion(const Content& content, const Level& level, int id, int step, Mistakes& mistakes) {
  for (const Champion& champion : content.champions) {
    // An id without a champion passes silently here, as checkIds reports it.
    if (champion.id != id) continue;
    int own = 0, others = 0;
    for (const Quiz& quiz : content.quizzes) {
      if (quiz.step != step || !serves(quiz.pool, level.special, level.location())) continue;
      ++(std::count(champion.themes.begin(), champion.themes.end(), quiz.theme) ? own : others);
    }
    if (own < 1 || others < themesOfDuel - 1)
      mistakes.add(champion.place, champion.name + " finds " + std::to_string(own) + " quizzes of step " +
                                       std::to_string(step) + " on its themes and " + std::to_string(others) +
                                       " on others (1 and 3 are needed)");
  }
}

int mostQuestions(const Content& content, const Level& level) {
  // The usual need is the floor: a mission of 100 questions for one of the level's champions
  // raises it to 100, one of 40 leaves it at 90.
  int most = questionsOfLevel;
  for (const Champion& champion : content.champions)
    for (const Mission& mission : content.missions)
      if (mission.id == champion.mission && !mission.onTheme &&
          std::count(level.champions.begin(), level.champions.end(), champion.id))
        most = std::max(most, mission.questions);
  return most;
}

}  // namespace

void checkDraws(const Content& content, Mistakes& mistakes) {
  for (const Level& level : content.levels) {
    auto questions =
        std::count_if(content.questions.begin(), content.questions.end(), [&](const Question& question) {
          return !question.ofQuiz && serves(question.pool, level.special, level.location());
        });
    int needed = mostQuestions(content, level);
    if (questions < needed)
      mistakes.add(level.place, "only " + std::to_string(questions) +
                                    " stand-alone questions for this level (" + std::to_string(needed) +
                                    " are needed)");
    for (int champion : level.champions) checkChampion(content, level, champion, 2, mistakes);
    checkChampion(content, level, level.superChampion, 3, mistakes);
  }
  auto forPlayers = std::count_if(content.quizzes.begin(), content.quizzes.end(), [](const Quiz& quiz) {
    return quiz.step == 2 && serves(quiz.pool, 0, '0');
  });
  if (forPlayers < themesOfDuel)
    mistakes.add({"quizzes", 0}, "only " + std::to_string(forPlayers) + " quizzes for duels between players");
}

}  // namespace quorbel::content
