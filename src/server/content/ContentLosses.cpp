#include "server/content/ContentLosses.h"

#include "server/content/ContentSchema.h"

namespace quorbel {

namespace {

// The levels that LevelManager takes, with all their champions, if each of those has something to play.
std::string levels() {
  const std::string champions =
      "(SELECT Champion.id FROM Champion JOIN ChampionTheme ON champion_id = Champion.id JOIN Theme ON "
      "Theme.id = ChampionTheme.theme_id AND label <> '' JOIN Quizz ON Quizz.theme_id = Theme.id)";
  std::string statement =
      "SELECT CAST(level AS INTEGER) AS number FROM Level WHERE CAST(type AS INTEGER) = 0";
  for (const std::string column : contentTable("Level").columns)
    if (column.starts_with("champion_")) statement += " AND " + column + " IN " + champions;
  return statement;
}

std::string parts() {
  return "SELECT 'level' AS part, number FROM (" + levels() +
         ") UNION SELECT 'questions of type', type FROM Question"
         " UNION SELECT 'quizzes of step', step FROM Quizz JOIN Theme ON Theme.id = theme_id";
}

}  // namespace

std::string ContentLosses::remember() { return "CREATE TEMP TABLE Playable AS " + parts(); }

std::string ContentLosses::find() {
  return "SELECT part || ' ' || number AS part FROM (SELECT * FROM Playable EXCEPT SELECT * FROM (" +
         parts() + ")) WHERE part <> 'level' OR number = 1 OR number < (SELECT max(number) FROM (" +
         levels() + "))";
}

}  // namespace quorbel
