#include "backend/ContentDesk.h"

#include <map>

namespace quorbel {

ContentDesk::ContentDesk(Records& records) : records_(records) {
  for (const char* table : {"Changes (from_version INTEGER PRIMARY KEY, to_version INTEGER, changes TEXT)",
                            "Changelog (id INTEGER PRIMARY KEY, version TEXT, changelog TEXT)"}) {
    records_.ask(std::string("CREATE TABLE IF NOT EXISTS ") + table);
  }
}

Value ContentDesk::lastVersion() {
  return records_.one("SELECT version, changelog FROM Changelog ORDER BY id DESC");
}

void ContentDesk::announce(const std::string& version, const std::string& changelog) {
  records_.ask("INSERT INTO Changelog (version, changelog) VALUES (?, ?)", {version, changelog});
}

void ContentDesk::publish(int from, int to, const Value& changes) {
  records_.ask("INSERT OR REPLACE INTO Changes VALUES (?, ?, ?)", {from, to, changes});
}

void ContentDesk::publishWhole(const std::string& database, int version) {
  Records content(database);
  Value changes;
  for (const auto& [list, table] :
       std::map<const char*, const char*>{{"created_champions", "Champion"},
                                          {"created_levels", "Level"},
                                          {"created_questions", "Question"},
                                          {"created_themes", "Theme"},
                                          {"created_quizzes", "Quizz"},
                                          {"created_mission", "Mission"},
                                          {"champions_themes_created", "ChampionTheme"},
                                          {"game_constants", "Constants"},
                                          {"rewards", "Rewards"}}) {
    changes.set(list, content.ask(std::string("SELECT * FROM ") + table));
  }
  publish(0, version, changes);
}

Value ContentDesk::upgrade(int from) {
  const Value found = records_.one("SELECT * FROM Changes WHERE from_version = ?", {from});
  if (found.isNull()) return Value::Map{{"to_version", from}};
  return Value::Map{{"from_version", from},
                    {"to_version", found["to_version"]},
                    {"changes", Value::parse(found["changes"].text())}};
}

}  // namespace quorbel
