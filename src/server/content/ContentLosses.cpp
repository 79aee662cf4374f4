/*
 * Builds the SQL that compares what can be played before and after an update. Each thing that must
 * survive is a row of `part` and `what`: a level, a type of question, a step of quizzes, or a
 * condition that holds. remember stores these rows in the temporary table Playable; find works
 * them out again from the changed content and reports which are gone. Both use the same query, so
 * a new requirement in parts counts on both sides.
 */
#include "server/content/ContentLosses.h"

#include "core/Config.h"
#include "core/TextUtils.h"

namespace quorbel {

namespace {

// What games are made of: the questions that QuestionVO accepts, the quizzes with a theme that can be chosen
// and their number of questions, and the quizzes that each champion plays.
const std::string MATERIAL = R"(
  WITH Asked AS MATERIALIZED (
         SELECT * FROM Question WHERE text <> '' AND good_answer <> '' AND duo_bad_answer <> ''),
       Offered AS MATERIALIZED (
         SELECT Quizz.*, (SELECT count(*) FROM Asked WHERE Asked.id IN
           (question_a_id, question_b_id, question_c_id, question_d_id, question_e_id, question_f_id)) AS length
         FROM Quizz JOIN Theme ON Theme.id = theme_id AND label <> ''),
       Played AS (SELECT * FROM Offered WHERE length > 0),
       Duel AS MATERIALIZED (
         SELECT champion_id, step, special_theme, locations FROM Champion
         JOIN ChampionTheme ON champion_id = Champion.id JOIN Played USING (theme_id)) )";

// "1.3.12" as a number, like the game's own.
const std::string VERSION = R"(
  (SELECT CAST(target_version AS INTEGER) * 1000000 + CAST(rest AS INTEGER) * 1000 +
     CAST(substr(rest, instr(rest, '.') + 1) AS INTEGER)
   FROM (SELECT substr(target_version, instr(target_version, '.') + 1) AS rest)))";

// The levels that LevelManager takes, if there are questions for them and each champion has a duel.
std::string levels() {
  // Follows the name Asked or Duel, hence the leading dot, and its last bracket closes the EXISTS
  // around it. Level 1 needs a 1 in `locations`, any other level a 0.
  const std::string fits =
      ".special_theme = Level.special_theme AND locations LIKE iif(CAST(level AS INTEGER) = 1, '%1%', "
      "'%0%'))";
  // A level for a newer version of the game isn't counted, as this one can't play it. VERSION
  // turns "1.3.12" into 1 * 1000000 + 3 * 1000 + 12 = 1003012; a text without two dots isn't
  // compared and passes.
  std::string statement =
      "SELECT 'level' AS part, CAST(level AS INTEGER) AS what FROM Level WHERE CAST(Level.type AS INTEGER) = "
      "0"
      " AND (target_version NOT LIKE '%.%.%' OR " +
      VERSION + " <= " + std::to_string(TextUtils::versionCodeToInt(Config::appVersion())) +
      ") AND EXISTS (SELECT 1 FROM Asked WHERE Asked.type = 0 AND Asked" + fits;
  // One condition for each champion column of Level, so a single champion without a fitting quiz
  // is enough to drop the level. The quiz must be of step 3 for champion_super_id and of step 2
  // for the others.
  for (const std::string champion : {"a", "b", "c", "d", "e", "f", "super"}) {
    statement += " AND EXISTS (SELECT 1 FROM Duel WHERE champion_id = champion_" + champion +
                 "_id AND step = " + (champion == "super" ? "3" : "2") + " AND Duel" + fits;
  }
  return statement;
}

// A yes-or-no condition becomes a row that exists only while it holds. One offered quiz with five
// usable questions makes min(length) 5, and the row 'as long as duels' disappears. A condition
// that failed before the update isn't in Playable either, so it can't be reported as a loss.
std::string parts() {
  return MATERIAL + levels() + R"(
    UNION SELECT 'questions of type', type FROM Asked
    UNION SELECT 'quizzes of step', step FROM Played
    UNION SELECT 'quizzes', 'as long as duels' WHERE (SELECT min(length) FROM Offered) = 6
    UNION SELECT 'missions', 'that can be accomplished' WHERE NOT EXISTS (
      SELECT 1 FROM Mission WHERE amount_questions < 1 OR amount_good_answers > amount_questions
        OR amount_points > 5 * amount_questions)
    UNION SELECT 'a gauge', 'and countdowns' WHERE NOT EXISTS (
      SELECT 1 FROM Constants WHERE CAST(value AS INTEGER) NOT BETWEEN 1 AND 1000000 AND name IN
        ('PARAM_MAX_GAUGE', 'PARAM_TIME_GAUGE', 'PARAM_NB_FREE_QUESTION', 'PARAM_QUESTION_TIMER',
         'PARAM_MULTIPLAYER_QUESTION_TIMER', 'PARAM_MULTIPLAYER_NB_QUESTIONS'))
    UNION SELECT 'prices', 'within the gauge' WHERE NOT EXISTS (
      SELECT 1 FROM Constants AS price JOIN Constants AS gauge ON gauge.name = 'PARAM_MAX_GAUGE'
      WHERE price.name LIKE 'PARAM_COST_%' AND CAST(price.value AS INTEGER) > CAST(gauge.value AS INTEGER)))";
}

}  // namespace

std::string ContentLosses::remember(bool isFirst) {
  // The added row demands a first level even if the old content had none that could be played.
  // UNION drops it if it is there already.
  return "CREATE TEMP TABLE Playable AS " + parts() + (isFirst ? " UNION SELECT 'level', 1" : "");
}

std::string ContentLosses::find() {
  // A lost level counts only if a higher one remains. If levels 1 to 10 shrink to 1 to 8, then 9
  // and 10 aren't reported; if only 7 goes, it is, since 7 < 10. Level 1 is named separately
  // because without any level left max(what) is null and the comparison never holds.
  return "WITH Now AS MATERIALIZED (" + parts() +
         ") SELECT part || ' ' || what AS part FROM (SELECT * FROM Playable EXCEPT SELECT * FROM Now)"
         " WHERE part <> 'level' OR what = 1 OR what < (SELECT max(what) FROM Now WHERE part = 'level')";
}

}  // namespace quorbel
