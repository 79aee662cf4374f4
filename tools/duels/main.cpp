// duels: how often a player wins against the champions, level by level.
//   duels [--knows PERCENT] [--duels COUNT]
// He knows so many of the answers and types them when his tokens allow it; otherwise he guesses one of two.
// His tokens come from questions that he has played in the same way until he had one for each slot. The score
// ranges of assets/content/champions.txt are meant for a player who knows 60 %: he wins two duels in three on
// the first level, one in three on the last, evenly between. Fails when a level is further than 5 % from
// that.
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <filesystem>

#include "Content.h"
#include "Player.h"
#include "duels/ChampionInfo.h"
#include "levels/LevelSystem.h"

using namespace quorbel;

namespace {

constexpr double FIRST = 2 / 3.0, LAST = 1 / 3.0, TOLERANCE = 0.05;

// The part of the duels that he wins.
double winsAgainst(const ChampionPtr& definition, const Player& player, int duels) {
  static const auto champion = make<ChampionInfo>();
  champion->initChampion(definition);
  int won = 0;
  for (int i = 0; i < duels; ++i) {
    const auto answers = player.duel(player.earnTokens(), definition->isSuper);
    if (Player::scoreOf(answers) <= champion->getScore()) continue;
    ++won;
    champion->saveNewRangeIndex();
  }
  return double(won) / duels;
}

bool printLevel(int position, int last, const Player& player, int duels) {
  const auto level = LevelSystem::inst().getLevel(position);
  std::vector<ChampionPtr> champions(level->champions.begin(), level->champions.end());
  champions.push_back(level->superChampion);
  const int each = (duels + int(champions.size()) - 1) / int(champions.size());
  double sum = 0;
  std::printf("%5d ", position);
  for (const auto& champion : champions) {
    const double wins = winsAgainst(champion, player, each);
    sum += wins;
    std::printf(" %4.0f %%", wins * 100);
  }
  const double wins = sum / double(champions.size());
  const double wanted = FIRST + (LAST - FIRST) * (position - 1) / std::max(last - 1, 1);
  const bool isFair = std::abs(wins - wanted) <= TOLERANCE;
  std::printf("  | %4.0f %%  %4.0f %%%s\n", wins * 100, wanted * 100, isFair ? "" : "  !");
  return isFair;
}

}  // namespace

int main(int count, char** arguments) {
  Player player{0.6};
  int duels = 1001;
  for (int i = 1; i + 1 < count; i += 2) {
    if (!std::strcmp(arguments[i], "--knows")) player.knows = std::atof(arguments[i + 1]) / 100;
    if (!std::strcmp(arguments[i], "--duels")) duels = std::max(std::atoi(arguments[i + 1]), 1);
  }
  // Every win is kept on disk: that is quicker where the disk is memory.
  const std::filesystem::path memory = "/dev/shm";
  const auto folder = std::filesystem::exists(memory) ? memory : std::filesystem::temp_directory_path();
  std::string scratch = (folder / "quorbel-duels-XXXXXX").string();
  const std::string data = mkdtemp(scratch.data());
  Random::seed(1);
  int unfair = 0;
  if (openGame(data)) {
    std::printf("level  champions                                super  |  wins  wanted\n");
    const int last = LevelSystem::inst().levelsCount();
    for (int position = 1; position <= last; ++position) unfair += !printLevel(position, last, player, duels);
  } else {
    std::fprintf(stderr, "duels: the levels can't be read\n");
    unfair = 1;
  }
  std::filesystem::remove_all(data);
  return unfair ? 1 : 0;
}
