#include "server/login/ProgressSummary.h"

#include <utility>
#include <vector>

namespace quorbel {

namespace {

constexpr std::size_t CHAMPIONS = 6;    // the super champion's result comes after them
constexpr std::size_t DUEL_RESULT = 6;  // after the six tokens of a champion

// Levels travel as lists or as maps with numbers for keys.
bool has(const Value& entry, std::size_t index) {
  return entry.isList() ? index < entry.size() : entry.has(std::to_string(index));
}
const Value& at(const Value& entry, std::size_t index) {
  return entry.isList() ? entry.at(index) : entry[std::to_string(index)];
}
std::vector<Value> entriesOf(const Value& levels) {
  if (levels.isList()) return levels.list();
  std::vector<Value> entries;
  for (const auto& [key, entry] : levels.map()) entries.push_back(entry);
  return entries;
}

std::string count(int number, const std::string& thing) {
  return std::to_string(number) + " " + thing + (number > 1 ? "s" : "");
}

bool isBeaten(const Value& champion) {
  return has(champion, DUEL_RESULT) && at(champion, DUEL_RESULT).number() > 0;
}

int tokensOf(const Value& champion) {
  int won = 0;
  for (std::size_t slot = 0; slot < DUEL_RESULT; ++slot) won += at(champion, slot).number() > 0;
  return won;
}

void countLevel(const Value& entry, ProgressSummary& summary) {
  bool isWhole = has(entry, CHAMPIONS);
  for (std::size_t i = 0; i < CHAMPIONS; ++i) {
    isWhole &= has(entry, i);
    summary.champions += isBeaten(at(entry, i));
    summary.tokens += tokensOf(at(entry, i));
  }
  const Value& super = at(entry, CHAMPIONS);
  summary.superChampions += isWhole && super.isNumber() && super.number() > 0;
}

}  // namespace

ProgressSummary ProgressSummary::of(const Value& userInfo) {
  ProgressSummary summary;
  const Value& purchases = userInfo["purchases"];
  summary.credits = purchases["credits"].integer();
  summary.hasPaid = summary.credits > 0 || purchases["has_purchases"].integer() > 0;
  for (const auto& entry : entriesOf(userInfo["progress"]["l"])) countLevel(entry, summary);
  for (const auto& special : entriesOf(userInfo["progress"]["sl"])) {
    const Value& entry = special["p"];
    if (special["vI"].integer() == -1 || !entry.isList()) continue;
    const int before = summary.superChampions;
    countLevel(entry, summary);
    if (entry.size() != CHAMPIONS + 1) summary.superChampions = before;
  }
  return summary;
}

bool ProgressSummary::isEmpty() const { return !superChampions && !champions && !tokens && !hasPaid; }

std::string ProgressSummary::inWords() const {
  if (champions == 0) return count(tokens, "jeton");
  return count(champions, "Champion") +
         (superChampions ? " et " + count(superChampions, "Super Champion") : "");
}

bool ProgressSummary::isBehind(const ProgressSummary& other) const {
  const auto reached = [](const ProgressSummary& s) {
    return std::pair(s.superChampions + s.champions, s.tokens);
  };
  return reached(*this) < reached(other);
}

}  // namespace quorbel
