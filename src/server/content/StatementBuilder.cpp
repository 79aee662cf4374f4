#include "server/content/StatementBuilder.h"

namespace quorbel {

namespace {

const std::string QUIZZ_COLUMNS =
    "Theme.label, Quizz.id, Quizz.theme_id, question_a_id, question_b_id, question_c_id, question_d_id, "
    "question_e_id, question_f_id, locations";
// Nobody can choose a theme without a name.
const std::string QUIZZ_AND_THEME =
    " FROM Quizz JOIN Theme ON Theme.id = Quizz.theme_id AND Theme.label <> ''";
const std::string NOT_SHOWN = " AND Quizz.id NOT IN (SELECT id FROM ShownQuizzes)";
const std::string ANY_ORDER = " ORDER BY RANDOM()";

// The content lists the locations of a row as digits.
Value holding(int location) { return "%" + std::to_string(location) + "%"; }

// "prefix?, ?, ?suffix" with one bound value for each id.
DBStatement forEachId(const std::string& prefix, const std::vector<int>& ids, const std::string& suffix,
                      const std::string& placeholder = "?") {
  DBStatement statement{prefix, {}};
  for (const int id : ids) {
    statement.text += (statement.values.empty() ? "" : ", ") + placeholder;
    statement.values.push_back(id);
  }
  statement.text += suffix;
  return statement;
}

DBStatement markShown(const std::string& table, const std::vector<int>& ids) {
  return forEachId("INSERT OR REPLACE INTO " + table + " (id) VALUES ", ids, "", "(?)");
}

// The player chooses among them. A theme comes twice, or `besides` at all, only when others are too few.
DBStatement quizzesNotShown(int step, int special_theme, int location, int limit, int besides = 0) {
  return {"SELECT " + QUIZZ_COLUMNS + QUIZZ_AND_THEME +
              " WHERE step = ? AND special_theme = ? AND locations LIKE ?" + NOT_SHOWN +
              " ORDER BY theme_id = ?, ROW_NUMBER() OVER (PARTITION BY theme_id ORDER BY RANDOM()), RANDOM()"
              " LIMIT ?",
          {step, special_theme, holding(location), besides, limit}};
}

DBStatement missionQuizz(const std::string& columns, int special_theme, int location) {
  return {"SELECT " + columns + QUIZZ_AND_THEME + " WHERE special_theme = ? AND locations LIKE ?" +
              NOT_SHOWN + ANY_ORDER + " LIMIT 1",
          {special_theme, holding(location)}};
}

}  // namespace

DBStatement StatementBuilder::buildQuestionSetByIdStatement(const Ids& ids, int limit) {
  auto statement = forEachId("SELECT * FROM Question WHERE id IN (", ids, ")" + ANY_ORDER);
  if (limit > 0) {
    statement.text += " LIMIT ?";
    statement.values.push_back(limit);
  }
  return statement;
}

DBStatement StatementBuilder::buildQuestionSetStatement(int type, int location, int specialTheme, int count) {
  return {
      "SELECT * FROM Question WHERE type = ? AND locations LIKE ? AND special_theme = ?"
      " AND id NOT IN (SELECT id FROM ShownQuestions)" +
          ANY_ORDER + " LIMIT ?",
      {type, holding(location), specialTheme, count}};
}

DBStatement StatementBuilder::buildIdQuestionSetStatement(int type, int location, int specialTheme) {
  return {"SELECT id FROM Question WHERE type = ? AND locations LIKE ? AND special_theme = ?",
          {type, holding(location), specialTheme}};
}

DBStatement StatementBuilder::buildInsertIDQuestionsStatement(const Ids& ids) {
  return markShown("ShownQuestions", ids);
}

DBStatement StatementBuilder::buildDeleteShownQuestionStatement(const Ids& ids) {
  return forEachId("DELETE FROM ShownQuestions WHERE id IN (", ids, ")");
}

DBStatement StatementBuilder::buildInsertIDQuizzesStatement(const Ids& ids) {
  return markShown("ShownQuizzes", ids);
}

DBStatement StatementBuilder::buildDeleteShownQuizzesStatement(const std::optional<Ids>& ids) {
  if (!ids) return {"DELETE FROM ShownQuizzes", {}};
  return forEachId("DELETE FROM ShownQuizzes WHERE id IN (", *ids, ")");
}

DBStatement StatementBuilder::buildCreateShownQuestionTableStatetment() {
  return {"CREATE TABLE IF NOT EXISTS ShownQuestions (id INTEGER PRIMARY KEY)", {}};
}

DBStatement StatementBuilder::buildCreateShownQuizzTableStatetment() {
  return {"CREATE TABLE IF NOT EXISTS ShownQuizzes (id INTEGER PRIMARY KEY)", {}};
}

DBStatement StatementBuilder::buildMissionsStatement(const Ids& ids) {
  return forEachId("SELECT * FROM Mission WHERE id IN (", ids, ")");
}

DBStatement StatementBuilder::buildMissionThemeStatment(int special_theme, int location) {
  return missionQuizz("Theme.label, Quizz.theme_id, Quizz.id", special_theme, location);
}

DBStatement StatementBuilder::buildMissionQuizzAndThemeStatement(int special_theme, int location) {
  return missionQuizz(QUIZZ_COLUMNS, special_theme, location);
}

DBStatement StatementBuilder::buildMissionQuizzStatement(const MissionVO& mission) {
  return {"SELECT * FROM Quizz WHERE theme_id = ?" + ANY_ORDER + " LIMIT 1", {mission.themeID}};
}

DBStatement StatementBuilder::buildChampionQuizzStatement(int championID, int step, int special_theme,
                                                          int location) {
  return {"SELECT " + QUIZZ_COLUMNS + QUIZZ_AND_THEME +
              " WHERE Quizz.theme_id IN (SELECT theme_id FROM ChampionTheme WHERE champion_id = ?)"
              " AND step = ? AND locations LIKE ? AND special_theme = ?" +
              ANY_ORDER,
          {championID, step, holding(location), special_theme}};
}

DBStatement StatementBuilder::buildAdditionalQuizzesStatetment(int step, int special_theme, int location,
                                                               int besides) {
  return quizzesNotShown(step, special_theme, location, 3, besides);
}

DBStatement StatementBuilder::buildThemesForDD(int special_theme, int location, int step) {
  return quizzesNotShown(step, special_theme, location, 4);
}

DBStatement StatementBuilder::buildSelectThemesByID(const Ids& ids, int location) {
  auto statement = forEachId("SELECT " + QUIZZ_COLUMNS + QUIZZ_AND_THEME + " WHERE Theme.id IN (", ids,
                             ") AND locations LIKE ?" + ANY_ORDER + " LIMIT 4");
  statement.values.push_back(holding(location));
  return statement;
}

DBStatement StatementBuilder::buildThemesByIdsStatement(const Ids& ids) {
  return forEachId("SELECT label, id FROM Theme WHERE id IN (", ids, ")" + ANY_ORDER + " LIMIT 4");
}

DBStatement StatementBuilder::buildSelectRewardsStatement() { return {"SELECT * FROM Rewards", {}}; }
DBStatement StatementBuilder::buildSelectLevelsStatement() { return {"select * from Level", {}}; }
DBStatement StatementBuilder::buildSelectChampionsStatement() { return {"select * from Champion", {}}; }

}  // namespace quorbel
