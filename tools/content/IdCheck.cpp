/*
 * Drops rows whose id came before, then looks up the ids by which rows refer to each other.
 * removeRepeated does the first and returns the ids that exist; checkIds keeps those of themes,
 * champions and missions, the kinds it looks up. An id that points at nothing is only reported:
 * the row that holds it stays.
 */
#include <set>

#include "Checks.h"

namespace quorbel::content {

namespace {

template <class Row>
std::set<int> removeRepeated(std::vector<Row>& rows, int Row::*id, const std::string& kind,
                             Mistakes& mistakes) {
  std::set<int> ids;
  std::erase_if(rows, [&](const Row& row) {
    // The insert fails for an id seen before, so the first row stays and later ones go.
    if (ids.insert(row.*id).second) return false;
    mistakes.add(row.place, kind + " " + std::to_string(row.*id) + " exists twice");
    return true;
  });
  return ids;
}

}  // namespace

void checkIds(Content& content, Mistakes& mistakes) {
  removeRepeated(content.questions, &Question::id, "question", mistakes);
  removeRepeated(content.quizzes, &Quiz::id, "quiz", mistakes);
  removeRepeated(content.levels, &Level::number, "level", mistakes);
  std::set<int> themes = removeRepeated(content.themes, &Theme::id, "theme", mistakes);
  std::set<int> champions = removeRepeated(content.champions, &Champion::id, "champion", mistakes);
  std::set<int> missions = removeRepeated(content.missions, &Mission::id, "mission", mistakes);
  auto find = [&](const std::set<int>& ids, int id, const Place& place, const std::string& kind) {
    if (!ids.count(id)) mistakes.add(place, "there is no " + kind + " " + std::to_string(id));
  };
  // A quiz read before any theme line has theme 0, which readThemes never lets in, so it is
  // reported here.
  for (const Quiz& quiz : content.quizzes) find(themes, quiz.theme, quiz.place, "theme");
  for (const Champion& champion : content.champions) {
    for (int theme : champion.themes) find(themes, theme, champion.place, "theme");
    if (champion.mission != 0) find(missions, champion.mission, champion.place, "mission");
  }
  for (const Level& level : content.levels) {
    for (int champion : level.champions) find(champions, champion, level.place, "champion");
    find(champions, level.superChampion, level.place, "champion");
  }
}

}  // namespace quorbel::content
