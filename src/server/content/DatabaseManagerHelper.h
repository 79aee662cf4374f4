#pragma once

#include "server/content/AttackDraw.h"
#include "server/content/ChampionQueues.h"
#include "server/content/StatementBuilder.h"

namespace quorbel {

// Draws questions and quizzes. None comes a second time before all others of its kind have come, and the
// quizzes of each champion are played in turn. Every handler is called: with what was asked for, with fewer
// questions if the content has no more, or with nothing.
class DatabaseManagerHelper : public Object {
 public:
  using Rows = Database::Rows;
  using OnRows = Database::OnRows;
  using Mission = std::shared_ptr<MissionVO>;
  using Themes = std::vector<ThemeVO>;
  using Quizzes = std::vector<QuizzVO>;
  using OnMission = Callback<const Rows&, Mission>;
  using OnDuel = Callback<const Themes&, const Quizzes&>;     // four of each, or none
  using OnDefence = Callback<const Quizzes&, const Themes&>;  // four of each, or none
  using OnAttack = AttackDraw::OnAttack;

  void setSQLConnection(std::shared_ptr<Database> connection);

  void getQuestions(int type, int location, int specialTheme, int count, OnRows resultHandler);
  void getMissionTheme(int special_theme, int location, OnRows resultHandler);
  void getMissionQuestions(Mission mission, int type, int location, int specialTheme,
                           OnMission resultHandler);

  void getQuizz(int championID, int step, int special_theme, int location, OnDuel resultHandler);
  void checkShownChampionsThemes(bool weWon, int championID);  // after a duel against a champion

  void getThemesForDD(int step, int special_theme, int location, OnDefence callback);
  void getThemesForDA(const std::vector<int>& ids, int defender_theme_id, int attacker_theme_id, int location,
                      OnAttack callback);

 private:
  void resetQuestions(std::vector<int> pool, int wanted);

  std::shared_ptr<ContentDraws> draws_;
  ChampionQueues queues_;
  std::vector<int> lastShown_;  // questions, the newest first
};

}  // namespace quorbel
