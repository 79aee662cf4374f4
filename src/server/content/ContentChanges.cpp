/*
 * Turns the named lists of an update into SQL statements. The steps tie each list to a table and
 * an operation, and groups cuts the list of one step into parts with one statement each. Table and
 * column names come from the code's own tables, while what the server sent is bound as values and
 * doesn't enter the text. A group keeps its records beside the statement, so that the caller can
 * still write them one by one with singleRow.
 */
#include "server/content/ContentChanges.h"

#include <algorithm>

#include "core/GameConst.h"
#include "server/content/ContentSchema.h"

namespace quorbel {

namespace {

using Records = std::vector<Value>;

// Without any of these every game would be lost at once.
constexpr const char* NEEDED_CONSTANTS[] = {GameConst::PARAM_QUESTION_TIMER, GameConst::PARAM_MAX_GAUGE,
                                            GameConst::PARAM_MULTIPLAYER_QUESTION_TIMER,
                                            GameConst::PARAM_MULTIPLAYER_NB_QUESTIONS};

// A boolean becomes "1" or "0", and line breaks are removed without a space in their place: "a\nb"
// becomes "ab".
std::string cleanText(const Value& field) {
  std::string text = field.isBool() ? std::to_string(field.boolean()) : field.text();
  std::erase(text, '\n');
  return text;
}

// A row without a number gets the next free one.
Value keyOf(const std::string& table, const Value& field) {
  const std::string text = cleanText(field);
  // For ChampionTheme even a number that was sent is dropped, so these rows can't be found again
  // by the server's id; deleteLinks looks for them by the columns that a link names.
  if (table == "ChampionTheme" || text.empty()) return {};
  return text;
}

// Two records for Theme give "INSERT INTO Theme VALUES (?, ?), (?, ?)" with the values id, label,
// id, label. No columns are named in the text, so their order in contentTable must be that of the
// real table. There must be at least one record, or nothing follows VALUES.
DBStatement write(const std::string& table, const Records& records, bool replace) {
  const auto& columns = contentTable(table).columns;
  std::string row = "(?";
  for (std::size_t i = 1; i < columns.size(); ++i) row += ", ?";
  DBStatement statement{(replace ? "INSERT OR REPLACE INTO " : "INSERT INTO ") + table + " VALUES ", {}};
  for (const auto& record : records) {
    // No values yet means that this is the first record, which takes no comma. That works because
    // each record adds at least its key.
    statement.text += (statement.values.empty() ? "" : ", ") + row + ")";
    statement.values.push_back(keyOf(table, record[columns[0]]));
    for (std::size_t i = 1; i < columns.size(); ++i)
      statement.values.push_back(cleanText(record[columns[i]]));
  }
  return statement;
}

// The first placeholder is already in the text, so there must be at least one id: three ids give
// "IN (?, ?, ?)".
DBStatement deleteByID(const std::string& table, const Records& ids) {
  DBStatement statement{"DELETE FROM " + table + " WHERE id IN (?", ids};
  for (std::size_t i = 1; i < ids.size(); ++i) statement.text += ", ?";
  statement.text += ")";
  return statement;
}

// A record names some of the columns; without any it deletes nothing.
DBStatement deleteLinks(const std::string& table, const Records& links) {
  // The condition starts as false, so that each link can add its own with OR. A link with theme_id
  // and champion_id gives "WHERE 0 OR (theme_id = ? AND champion_id = ?)".
  DBStatement statement{"DELETE FROM " + table + " WHERE 0", {}};
  for (const auto& link : links) {
    std::string condition;
    for (const char* column : contentTable(table).columns) {
      // Going through the known columns instead of the link's own keys keeps unknown names out of
      // the statement.
      if (!link.has(column)) continue;
      condition += (condition.empty() ? "" : " AND ") + std::string(column) + " = ?";
      statement.values.push_back(link[column]);
    }
    if (!condition.empty()) statement.text += " OR (" + condition + ")";
  }
  return statement;
}

DBStatement statementFor(const ContentChanges::Step& step, const Records& records) {
  using Operation = ContentChanges::Operation;
  if (step.writes()) return write(step.table, records, step.operation == Operation::Replace);
  return step.operation == Operation::Delete ? deleteByID(step.table, records)
                                             : deleteLinks(step.table, records);
}

}  // namespace

const std::vector<ContentChanges::Step>& ContentChanges::steps() {
  using enum Operation;
  // Rows are created first, then updated, then deleted, so the later list wins: a theme that is
  // both in updated_themes and in deleted_themes_ids is gone in the end.
  static const std::vector<Step> steps{
      {"created_champions", "Champion", Insert},
      {"created_levels", "Level", Insert},
      {"created_questions", "Question", Insert},
      {"created_themes", "Theme", Insert},
      {"created_quizzes", "Quizz", Insert},
      {"created_mission", "Mission", Insert},
      {"champions_themes_created", "ChampionTheme", Insert},
      {"updated_champions", "Champion", Replace},
      {"updated_levels", "Level", Replace},
      {"updated_questions", "Question", Replace},
      {"updated_themes", "Theme", Replace},
      {"updated_quizzes", "Quizz", Replace},
      {"updated_mission", "Mission", Replace},
      {"game_constants", "Constants", Replace},
      {"rewards", "Rewards", Replace},
      {"deleted_champions_ids", "Champion", Delete},
      {"deleted_levels_ids", "Level", Delete},
      {"deleted_questions_ids", "Question", Delete},
      {"deleted_themes_ids", "Theme", Delete},
      {"deleted_quizzes_ids", "Quizz", Delete},
      {"deleted_mission_ids", "Mission", Delete},
      {"champions_themes_deleted", "ChampionTheme", DeleteLinks},
  };
  return steps;
}

// Each of these lists must have an entry, and the needed constants must be among those sent. Only
// their names are looked at here, not their values. Rewards may be missing.
bool ContentChanges::isWhole() const {
  constexpr const char* lists[] = {"created_champions", "created_levels",          "created_questions",
                                   "created_themes",    "created_quizzes",         "created_mission",
                                   "game_constants",    "champions_themes_created"};
  const Records& sent = changes_["game_constants"].list();
  const auto isSent = [&](const std::string& name) {
    return std::ranges::any_of(sent, [&](const Value& constant) { return constant["name"].text() == name; });
  };
  return std::all_of(std::begin(lists), std::end(lists),
                     [&](const char* list) { return changes_[list].size() > 0; }) &&
         std::ranges::all_of(NEEDED_CONSTANTS, isSent);
}

// Counts each list in parts of DELETED_TOGETHER, whether it is written or deleted, and an empty
// list as one part: lists of 0, 400 and 401 records give 1 + 1 + 2 = 4. Entries that aren't lists
// don't count.
int ContentChanges::expectedReports() const {
  std::size_t total = 0;
  for (const auto& [name, list] : changes_.map()) {
    if (list.isList())
      total += std::max<std::size_t>(1, (list.size() + DELETED_TOGETHER - 1) / DELETED_TOGETHER);
  }
  return int(total);
}

std::vector<ContentChanges::Group> ContentChanges::groups(const Step& step) const {
  const auto& records = changes_[step.list].list();
  const std::size_t together = step.writes() ? WRITTEN_TOGETHER : DELETED_TOGETHER;
  std::vector<Group> groups;
  // The last part takes what is left: 900 ids to delete make groups of 400, 400 and 100. An empty
  // list makes no group, so the statement builders get at least one record.
  for (std::size_t i = 0; i < records.size(); i += together) {
    const Records part(records.begin() + long(i),
                       records.begin() + long(std::min(i + together, records.size())));
    groups.push_back({part, statementFor(step, part)});
  }
  return groups;
}

// Replaces even in a step that inserts, because a key that exists already would make a plain
// INSERT fail again. The step must be one that writes.
DBStatement ContentChanges::singleRow(const Step& step, const Value& record) {
  return write(step.table, {record}, true);
}

}  // namespace quorbel
