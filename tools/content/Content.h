#pragma once

#include <string>
#include <vector>

// What the text files of assets/content say, ready for the game's database.
namespace quorbel::content {

struct Place {
  std::string file;
  int line = 0;
};

// Which levels may draw a question or quiz: the level's special theme (0 for ordinary levels) and the digits
// of its location (0 ordinary levels and duels between players, 1 the first level, 2 special levels).
struct Pool {
  int special = 0;
  std::string locations;
};

struct Question {
  int id = 0;
  std::string text;
  std::vector<std::string> right;  // the first is the one shown
  std::vector<std::string> wrong;  // three; the first is the one shown in DUO
  std::vector<std::string> alike;  // never shown; refused when typed, though they resemble the right answer
  bool ofQuiz = false;
  Pool pool;
  Place place;

  std::vector<std::string> refused() const {
    std::vector<std::string> all = wrong;
    all.insert(all.end(), alike.begin(), alike.end());
    return all;
  }
};

struct Quiz {
  int id = 0;
  int theme = 0;
  int step = 0;  // 2 champions and players, 3 super champions
  std::vector<int> questions;
  Pool pool;
  Place place;
};

struct Theme {
  int id = 0;
  std::string label;
  Place place;
};

struct Champion {
  int id = 0;
  std::string name;
  bool woman = false;
  std::vector<int> themes;
  std::vector<int> scores;  // low, medium and high range, two numbers each
  int mission = 0;          // 0 for none
  std::string avatar;
  Place place;
};

struct Level {
  int number = 0;
  std::vector<int> champions;
  int superChampion = 0;
  int special = 0;  // the theme that it draws from, 0 for ordinary ones
  bool isSpecial = false;
  Place place;

  char location() const { return number == 1 ? '1' : isSpecial ? '2' : '0'; }
};

struct Mission {
  int id = 0;
  bool onTheme = false;
  int goal = 0;  // 0 points, 1 right answers in a row, 2 right answers, 3 points with imposed modes
  int questions = 0;
  int target = 0;  // points or right answers
  int seconds = 0;
  std::vector<int> modes;  // 1 DUO, 2 CARRÉ, 3 CASH
  std::string description;
  Place place;
};

struct Constant {
  std::string name, value;
};

struct Reward {
  int group = 0, hours = 0, count = 0;
};

struct Content {
  std::vector<Question> questions;
  std::vector<Quiz> quizzes;
  std::vector<Theme> themes;
  std::vector<Champion> champions;
  std::vector<Level> levels;
  std::vector<Mission> missions;
  std::vector<Constant> constants;
  std::vector<Reward> rewards;
};

}  // namespace quorbel::content
