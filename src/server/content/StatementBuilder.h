#pragma once

#include <optional>
#include <vector>

#include "server/content/DBStatement.h"
#include "server/content/MissionVO.h"

namespace quorbel {

// The statements of the content database. A quiz row holds the quiz's columns and the `label` of its theme. A
// question or quiz counts as shown once the player has got it, until all of its kind are used up.
class StatementBuilder {
 public:
  using Ids = std::vector<int>;

  // Stand-alone questions
  static DBStatement buildQuestionSetByIdStatement(const Ids& ids, int limit);  // limit 0: all
  static DBStatement buildQuestionSetStatement(int type, int location, int specialTheme, int count);
  static DBStatement buildIdQuestionSetStatement(int type, int location, int specialTheme);

  // What the player has been shown
  static DBStatement buildInsertIDQuestionsStatement(const Ids& ids);
  static DBStatement buildDeleteShownQuestionStatement(const Ids& ids);
  static DBStatement buildInsertIDQuizzesStatement(const Ids& ids);
  static DBStatement buildDeleteShownQuizzesStatement(const std::optional<Ids>& ids = std::nullopt);
  static DBStatement buildCreateShownQuestionTableStatetment();
  static DBStatement buildCreateShownQuizzTableStatetment();

  // Missions
  static DBStatement buildMissionsStatement(const Ids& ids);
  static DBStatement buildMissionThemeStatment(int special_theme, int location);
  static DBStatement buildMissionQuizzAndThemeStatement(int special_theme, int location);
  // Finds a quiz on the mission's theme, even one that was shown.
  static DBStatement buildMissionQuizzStatement(const MissionVO& mission);

  // Duels
  static DBStatement buildChampionQuizzStatement(int championID, int step, int special_theme, int location);
  // Finds quizzes on other themes than `besides`, if there are enough.
  static DBStatement buildAdditionalQuizzesStatetment(int step, int special_theme, int location, int besides);
  static DBStatement buildThemesForDD(int special_theme = 0, int location = 0, int step = 2);
  static DBStatement buildSelectThemesByID(const Ids& ids, int location);  // even those that were shown
  static DBStatement buildThemesByIdsStatement(const Ids& ids);

  static DBStatement buildSelectRewardsStatement();
  static DBStatement buildSelectLevelsStatement();
  static DBStatement buildSelectChampionsStatement();
};

}  // namespace quorbel
