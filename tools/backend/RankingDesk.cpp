#include "backend/RankingDesk.h"

#include <algorithm>
#include <ctime>
#include <numeric>
#include <set>

#include "backend/dayOf.h"
#include "levels/LevelProgress.h"

namespace quorbel {

namespace {

constexpr int BY_COINS = 1, SHOWN = 100;
constexpr int PERIODS[] = {1, 7, 1000000};  // days: today, this week, ever

int number(const std::map<std::string, std::string>& query, const char* name) {
  const auto found = query.find(name);
  return found == query.end() ? 0 : std::atoi(found->second.c_str());
}

struct Won {
  int coins = 0, chairs = 0;
  void add(const Value& level) {
    const auto progress = LevelProgress::fromObject(level);
    chairs += progress.beatenChampions() + progress.isComplete();
    for (int champion = 0; champion < 6; ++champion) {
      const auto tokens = progress.tokens(champion);
      coins += std::accumulate(tokens.begin(), tokens.end(), 0);
    }
  }
};

}  // namespace

RankingDesk::RankingDesk(Records& records) : records_(records) {
  records_.ask(
      "CREATE TABLE IF NOT EXISTS Prize (user INTEGER, day INTEGER, coins INTEGER, chairs INTEGER, duel "
      "INTEGER)");
}

int RankingDesk::today() const { return int(dayOf(std::time(nullptr))) + days_; }

void RankingDesk::count(int user, const Value& progress) {
  Won won;
  for (const auto& [position, level] : progress["l"].map()) won.add(level);
  for (const auto& level : progress["l"].list()) won.add(level);
  for (const auto& level : progress["sl"].list()) won.add(level["p"]);
  const Value before = records_.one(
      "SELECT coalesce(sum(coins), 0) AS coins, coalesce(sum(chairs), 0) AS chairs FROM Prize WHERE user = ? "
      "AND duel = 0",
      {user});
  const int coins = won.coins - int(before["coins"].integer()),
            chairs = won.chairs - int(before["chairs"].integer());
  if (coins > 0 || chairs > 0)
    records_.ask("INSERT INTO Prize VALUES (?, ?, ?, ?, 0)",
                 {user, today(), std::max(coins, 0), std::max(chairs, 0)});
}

void RankingDesk::winDuel(int user, int coins, int chairs) {
  records_.ask("INSERT INTO Prize VALUES (?, ?, ?, ?, 1)", {user, today(), coins, chairs});
}

Value RankingDesk::table(int user, const std::map<std::string, std::string>& query) {
  const std::string what = number(query, "sort") == BY_COINS ? "coins" : "chairs";
  const int days = PERIODS[std::clamp(number(query, "time_period"), 0, 2)];
  std::set<std::int64_t> friends;
  for (const auto& row : records_.ask("SELECT friend FROM Friend WHERE user = ?", {user}))
    friends.insert(row["friend"].integer());
  Value::List rows;
  int rank = 0;
  for (const auto& row : records_.ask("SELECT user, profile, sum(" + what +
                                          ") AS score FROM Prize JOIN User ON User.id = user WHERE day > ? "
                                          "GROUP BY user HAVING score > 0 ORDER BY score DESC, user",
                                      {today() - days})) {
    if (++rank > SHOWN && row["user"].integer() != user) continue;
    const Value profile = Value::parse(row["profile"].text());
    rows.push_back(Value::Map{{"user_id", row["user"].text()},
                              {"name", profile["name"]},
                              {"avatar", profile["avatar"]},
                              {"rank", rank},
                              {"score", row["score"]},
                              {"isFriend", friends.contains(row["user"].integer())}});
  }
  return rows;
}

}  // namespace quorbel
