// draw: plays the question supply without screens, ten games of each type in a row, and tells when a question
// comes back too early. "draw 200" plays 200 of each.
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <iostream>
#include <set>
#include <thread>

#include "core/Config.h"
#include "core/ContentRows.h"
#include "core/Logger.h"
#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/Store.h"
#include "server/content/DatabaseManager.h"

using namespace quorbel;
using Rows = Database::Rows;

namespace {

// The content's callbacks are registered together with an owner, and this empty object serves as
// that owner for all that this tool passes. It lives as long as the program, so it outlasts every
// request.
struct Player : Object {};
std::shared_ptr<Player> player = make<Player>();
std::shared_ptr<DatabaseManager> content;
int games = 10, mistakes = 0;

// A failure is printed and counted but doesn't stop the run, so one run shows them all. The count
// decides the exit code.
void check(bool right, const std::string& sentence) {
  if (!right) ++mistakes;
  std::cout << (right ? "  ok: " : "  WRONG: ") << sentence << '\n';
}

// The flag is a reference because the handler sets it while turn() runs; a copy would stay false
// for good. The wait ends only when the handler has been called, so even a request that finds
// nothing must answer.
void waitFor(const bool& done) {
  while (!done) {
    EventLoop::turn();
    std::this_thread::sleep_for(std::chrono::microseconds(50));
  }
}

// Runs one request and returns the rows that its handler gets.
Rows ask(const std::function<void(Database::OnRows)>& request) {
  Rows answer;
  bool done = false;
  // The handler writes to locals of ask() by reference. That works because waitFor doesn't return
  // before the handler has run.
  request({player.get(), [&](const Rows& rows) {
             answer = rows;
             done = true;
           }});
  waitFor(done);
  return answer;
}

// Also called halfway through the duels to act a restart. The new manager is built before the old
// pointer is let go, and the listener is added after that, so "complete" has to come from a later
// turn of the loop.
void start() {
  bool done = false;
  Store::forgetAll();
  content = make<DatabaseManager>();
  content->addEventListener("complete", {player.get(), [&] { done = true; }});
  waitFor(done);
}

// What one draw for a duel brings. Without quizzes, played keeps its default value.
struct Offer {
  std::vector<QuizzVO> quizzes;
  std::vector<ThemeVO> themes;
  QuizzVO played;
};

Offer duel(int champion, int step, int special, int location) {
  Offer offer;
  bool done = false;
  // This handler gets the themes first and the quizzes second; the handlers of defence() and
  // attack() get them the other way round.
  content->getQuizz(champion, step, special, location,
                    {player.get(), [&](const auto& themes, const auto& quizzes) {
                       offer.quizzes = quizzes;
                       offer.themes = themes;
                       done = true;
                       if (!quizzes.empty()) offer.played = quizzes[0];
                     }});
  waitFor(done);
  return offer;
}

Offer defence() {
  Offer offer;
  bool done = false;
  content->getThemesForDD(2, 0, 0, {player.get(), [&](const auto& quizzes, const auto& themes) {
                                      offer.quizzes = quizzes;
                                      offer.themes = themes;
                                      done = true;
                                      if (!quizzes.empty()) offer.played = quizzes[0];
                                    }});
  waitFor(done);
  return offer;
}

// The ids are the themes that defence() has just been offered. Either quiz pointer may be null:
// own is copied only when it is there, and a missing one of the two counts as a mistake.
Offer attack(const std::vector<int>& ids) {
  Offer offer;
  bool done = false;
  content->getThemesForDA(
      ids, ids[0], ids[1], 0,
      {player.get(), [&](const auto& quizzes, const auto& themes, const QuizzVO* own, const QuizzVO* other) {
         offer.quizzes = quizzes;
         offer.themes = themes;
         // Setting the flag before the last lines does no harm, since waitFor looks at it again
         // only after turn() has returned.
         done = true;
         if (own) offer.played = *own;
         if (!own || !other) check(false, "an attack without the quiz of a player");
       }});
  waitFor(done);
  return offer;
}

void print(const Rows& questions) {
  for (const auto& question : questions) {
    std::cout << "    [" << question["id"].integer() << "] " << question["text"].text() << '\n';
  }
}

// Fetches the questions of the played quiz as well, so each printed offer also tests
// getQuestionsSet. The check speaks up only when a number is wrong; a right offer adds no "ok"
// line.
void print(const Offer& offer) {
  for (const auto& theme : offer.themes) std::cout << "    " << theme.label << " (" << theme.owner << ")";
  std::cout << '\n';
  const auto ids = offer.played.questionIDs();
  const Rows questions = ask([&](auto done) { content->getQuestionsSet({ids.begin(), ids.end()}, 0, done); });
  print(questions);
  if (offer.quizzes.size() != 4 || questions.size() != 6) check(false, "four quizzes, six questions");
}

// Nothing may come again before everything in its pool came once.
class Pool {
 public:
  explicit Pool(std::size_t size) : size_(size) {}
  // Clears the round once it holds as many different ids as the pool. With three in the pool, 1,
  // 2, 3, 1 is fine, because the fourth take opens a new round; 1, 2, 1 counts one early return.
  // The order within a round is free.
  void take(long id) {
    if (seen_.size() >= size_) seen_.clear();
    if (!seen_.insert(id).second) ++early_;
  }
  void report(const char* what) const {
    check(early_ == 0,
          std::string(what) + ": none came back early, " + std::to_string(size_) + " in the pool");
  }

 private:
  std::set<long> seen_;
  std::size_t size_;
  int early_ = 0;
};

// Takes all that follows FROM, including the WHERE. COUNT gives one row even when nothing matches,
// so at(0) throws only when the query itself brings no rows.
std::size_t count(const std::string& from) {
  const Rows rows =
      ask([&](auto done) { ContentRows::query("SELECT COUNT(*) AS n FROM " + from, done, {}); });
  return std::size_t(rows.at(0)["n"].integer());
}

void playQuestions(const Value& level, int location) {
  std::cout << "Questions of level " << level["level"].integer() << '\n';
  const int special = int(level["special_theme"].integer());
  // This condition must describe the same set that getQuestion draws from. Were it wider, proper
  // repeats would count as early; were it narrower, early ones could slip through. LIKE finds the
  // location's digit anywhere in the column, which works while locations are single digits.
  Pool pool(count("Question WHERE type = 0 AND special_theme = " + std::to_string(special) +
                  " AND locations LIKE '%" + std::to_string(location) + "%'"));
  for (int i = 0; i < games; ++i) {
    const Rows rows = ask([&](auto done) { content->getQuestion(0, location, special, done); });
    print(rows);
    if (!rows.empty()) pool.take(rows[0]["id"].integer());
  }
  pool.report("questions");
}

// The column names the champion's field in the level's row, and step must fit it: main pairs
// champion_a_id with 2 and champion_super_id with 3.
void playDuels(const Value& level, int location, const char* column, int step) {
  const int champion = int(level[column].integer()), special = int(level["special_theme"].integer());
  std::cout << "Duels against champion " << champion << '\n';
  Pool pool(count("Quizz WHERE step = " + std::to_string(step) +
                  " AND theme_id IN (SELECT theme_id FROM ChampionTheme WHERE champion_id = " +
                  std::to_string(champion) + ") AND special_theme = " + std::to_string(special) +
                  " AND locations LIKE '%" + std::to_string(location) + "%'"));
  for (int i = 0; i < games; ++i) {
    // With ten games the restart comes before the sixth duel. The pool isn't reset, so a quiz from
    // the first half that returns too soon afterwards still counts as early.
    if (i == games / 2) start();  // the queue survives a restart
    const Offer offer = duel(champion, step, special, location);
    print(offer);
    pool.take(offer.played.id);
  }
  pool.report("quizzes of the champion");
}

// Type 0 must bring the five questions asked for, any other type a single row with the theme's
// label. Only the number of rows is checked here, not how soon something returns.
void playMissions(const Value& level, int location, int type) {
  std::cout << (type ? "Missions on a theme\n" : "Missions of questions\n");
  const int special = int(level["special_theme"].integer());
  for (int i = 0; i < games; ++i) {
    const auto mission = std::make_shared<MissionVO>();
    mission->type = type;
    mission->amount_questions = 5;
    Rows rows;
    bool done = false;
    content->getMissionQuestions(mission, location, special,
                                 {player.get(), [&](const Rows& drawn, const auto&) {
                                    rows = drawn;
                                    done = true;
                                  }});
    waitFor(done);
    if (rows.size() != (type ? 1u : 5u)) check(false, "as many rows as asked for");
    if (!type) {
      print(rows);
    } else if (!rows.empty()) {
      std::cout << "    " << rows[0]["label"].text() << '\n';
    }
  }
}

// Asks for a special theme and a champion that are meant to have no content. The point is that the
// handler is still called, with nothing in it; otherwise waitFor would not end.
void playStarved() {
  std::cout << "Pools without content\n";
  check(ask([](auto done) { content->getQuestion(0, 0, 99, done); }).empty(), "no question: an empty answer");
  check(ask([](auto done) { content->getMissionTheme(99, 0, done); }).empty(), "no theme: an empty answer");
  check(duel(-1, 2, 0, 0).quizzes.empty(), "no champion: an empty answer");
}

}  // namespace

int main(int count, char** arguments) {
  if (count > 1) games = std::atoi(arguments[1]);
  // The assets are looked for beside the program, so the tool can be started from any working
  // directory.
  const auto program = std::filesystem::canonical("/proc/self/exe").parent_path();
  std::string folder = (std::filesystem::temp_directory_path() / "quorbel-draw-XXXXXX").string();
  // mkdtemp replaces the X's in folder itself, so the same string names the real directory when it
  // is removed at the end.
  Files::init((program / "assets").string(), mkdtemp(folder.data()));
  Logger::interestedIn = {"draw"};
  Config::init();
  start();
  const Rows levels = ask([](auto done) { content->getLevels(done); });
  for (const auto& level : levels) {
    // The first level has location 1 whatever its type; other levels have 2 when their type is 1,
    // and 0 otherwise.
    const int location = level["level"].integer() == 1 ? 1 : level["type"].integer() == 1 ? 2 : 0;
    playQuestions(level, location);
    playDuels(level, location, "champion_a_id", 2);
    playDuels(level, location, "champion_super_id", 3);
    playMissions(level, location, 0);
    playMissions(level, location, 1);
  }
  std::cout << "Duels between players\n";
  for (int i = 0; i < games; ++i) {
    const Offer offer = defence();
    print(offer);
    std::vector<int> themes;
    for (const auto& theme : offer.themes) themes.push_back(theme.id);
    if (!themes.empty()) print(attack(themes));
  }
  playStarved();
  // Let go before its folder is deleted; as a global it would otherwise be held until after main.
  content = nullptr;
  std::filesystem::remove_all(folder);
  std::cout << (mistakes ? "SOMETHING IS WRONG\n" : "ALL GAMES PLAYED\n");
  return mistakes ? 1 : 0;
}
