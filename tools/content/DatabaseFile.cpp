/*
 * Turns the content held in memory into an SQLite database beside the target, then swaps it in.
 * The constructor of File creates the tables and begins one transaction, fill inserts the rows,
 * and COMMIT ends the transaction before the file is closed and renamed. A failed statement
 * throws, so the database at the target stays as it was until the rename. fill relies on the
 * readers for the lengths of the lists that it indexes.
 */
#include "DatabaseFile.h"

#include <sqlite3.h>

#include <stdexcept>

#include "Text.h"

namespace quorbel::content {

namespace {

// The game and the updates it receives write and read rows by position: the order of the columns is fixed.
constexpr const char* schema = R"(
PRAGMA synchronous = OFF;
CREATE TABLE Champion (id INTEGER PRIMARY KEY, name TEXT, avatar_constructor TEXT,
  low_min_score INTEGER, low_max_score INTEGER, medium_min_score INTEGER, medium_max_score INTEGER,
  high_min_score INTEGER, high_max_score INTEGER, mission_id INTEGER, gender INTEGER, avatar_images TEXT);
CREATE TABLE Level (id INTEGER PRIMARY KEY, level INTEGER, champion_a_id INTEGER, champion_b_id INTEGER,
  champion_c_id INTEGER, champion_d_id INTEGER, champion_e_id INTEGER, champion_f_id INTEGER,
  champion_super_id INTEGER, special_theme INTEGER, type INTEGER, target_version TEXT);
CREATE TABLE Question (id INTEGER PRIMARY KEY, text TEXT, good_answer TEXT, duo_bad_answer TEXT,
  square_bad_answers TEXT, type INTEGER, special_theme INTEGER, locations TEXT);
CREATE TABLE Theme (id INTEGER PRIMARY KEY, label TEXT);
CREATE TABLE Quizz (id INTEGER PRIMARY KEY, theme_id INTEGER, step INTEGER, question_a_id INTEGER,
  question_b_id INTEGER, question_c_id INTEGER, question_d_id INTEGER, question_e_id INTEGER,
  question_f_id INTEGER, special_theme INTEGER, locations TEXT);
CREATE TABLE ChampionTheme (id INTEGER PRIMARY KEY, theme_id INTEGER, champion_id INTEGER);
CREATE TABLE Mission (id INTEGER PRIMARY KEY, type INTEGER, goal INTEGER, amount_questions INTEGER,
  amount_good_answers INTEGER, amount_points INTEGER, timer INTEGER, description TEXT, answer_modes TEXT);
CREATE TABLE Constants (name TEXT PRIMARY KEY, value TEXT);
CREATE TABLE Rewards (type INTEGER PRIMARY KEY, time NUMERIC, count INTEGER);
CREATE TABLE ShownQuestions (id INTEGER PRIMARY KEY);
CREATE TABLE ShownQuizzes (id INTEGER PRIMARY KEY);
BEGIN;
)";

std::string text(const std::string& value) { return value; }
std::string text(int value) { return std::to_string(value); }

class File {
 public:
  explicit File(const std::filesystem::path& path) {
    if (sqlite3_open(path.c_str(), &database_) != SQLITE_OK) fail();
    run(schema);
  }
  ~File() { sqlite3_close(database_); }

  void run(const std::string& sql) {
    if (sqlite3_exec(database_, sql.c_str(), nullptr, nullptr, nullptr) != SQLITE_OK) fail();
  }

  // Every value goes in as text; columns of numbers turn it into a number.
  template <class... Values>
  void insert(const std::string& table, const Values&... values) {
    // One mark is here already and the loop adds the others, so three values give (?,?,?). The
    // values must be as many as the columns, or the prepare fails.
    std::string sql = "INSERT INTO " + table + " VALUES (?";
    for (size_t i = 1; i < sizeof...(values); ++i) sql += ",?";
    sqlite3_stmt* statement = nullptr;
    if (sqlite3_prepare_v2(database_, (sql + ")").c_str(), -1, &statement, nullptr) != SQLITE_OK) fail();
    // SQLite counts parameters from 1, and the comma fold runs from left to right, so the first
    // value gets position 1. SQLITE_TRANSIENT makes SQLite copy each text: the strings made here
    // are gone before sqlite3_step reads them.
    int position = 0;
    (sqlite3_bind_text(statement, ++position, text(values).c_str(), -1, SQLITE_TRANSIENT), ...);
    sqlite3_step(statement);
    // Finalize hands back the error of a failed step, such as a repeated primary key, so the
    // step's own result isn't looked at.
    if (sqlite3_finalize(statement) != SQLITE_OK) fail();
  }

 private:
  [[noreturn]] void fail() { throw std::runtime_error(sqlite3_errmsg(database_)); }

  sqlite3* database_ = nullptr;
};

void fill(File& file, const Content& content) {
  // Runs on over all champions, being the primary key of ChampionTheme: if the first champion has
  // two themes, the links of the second begin at 3.
  int link = 0;
  for (const Champion& row : content.champions) {
    const std::vector<int>& s = row.scores;
    file.insert("Champion", row.id, row.name, row.avatar, s[0], s[1], s[2], s[3], s[4], s[5], row.mission,
                row.woman ? 2 : 1, "");
    for (int theme : row.themes) file.insert("ChampionTheme", ++link, theme, row.id);
  }
  for (const Level& row : content.levels) {
    const std::vector<int>& c = row.champions;
    file.insert("Level", row.number, row.number, c[0], c[1], c[2], c[3], c[4], c[5], row.superChampion,
                row.special, row.isSpecial ? 1 : 0, "");
  }
  for (const Question& row : content.questions) {
    // The first wrong answer has the DUO column to itself. The other two share one with the
    // look-alikes, which an exclamation mark tells apart: wrong a, b, c and alike d give "b|c|!d".
    std::string wrong = row.wrong[1] + "|" + row.wrong[2];
    for (const std::string& alike : row.alike) wrong += "|!" + alike;
    file.insert("Question", row.id, printed(row.text), join(row.right, "|"), row.wrong[0], wrong,
                row.ofQuiz ? 1 : 0, row.pool.special, row.pool.locations);
  }
  for (const Theme& row : content.themes) file.insert("Theme", row.id, row.label);
  for (const Quiz& row : content.quizzes) {
    const std::vector<int>& q = row.questions;
    file.insert("Quizz", row.id, row.theme, row.step, q[0], q[1], q[2], q[3], q[4], q[5], row.pool.special,
                row.pool.locations);
  }
  for (const Mission& row : content.missions) {
    // One target serves two columns: goals 0 and 3 count points, the others right answers, and the
    // column that doesn't apply gets 0.
    bool points = row.goal == 0 || row.goal == 3;
    file.insert("Mission", row.id, row.onTheme ? 1 : 0, row.goal, row.questions, points ? 0 : row.target,
                points ? row.target : 0, row.seconds, row.description, join(row.modes, ","));
  }
  for (const Constant& row : content.constants) file.insert("Constants", row.name, row.value);
  for (const Reward& row : content.rewards) file.insert("Rewards", row.group, row.hours, row.count);
}

}  // namespace

void writeDatabase(const Content& content, const std::filesystem::path& path) {
  std::filesystem::path fresh = path;
  fresh += ".new";
  // What a broken-off run left behind has to go, or CREATE TABLE would meet tables that exist.
  std::filesystem::remove(fresh);
  {
    File file(fresh);
    fill(file, content);
    // Without this, closing the database would roll back the inserts made since the BEGIN of the
    // schema.
    file.run("COMMIT");
  }
  // The block above has closed the database by now, so a finished file is moved.
  std::filesystem::rename(fresh, path);
}

}  // namespace quorbel::content
