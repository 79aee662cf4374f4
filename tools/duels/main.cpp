// duels: how often two players win against the champions, level by level.
//   duels [--knows PERCENT] [--duels COUNT]
// Both know so many of the answers, and guess the others among two. The first types what he knows when his
// tokens allow it, the second looks for it among four. Their tokens come from questions that they have played
// in the same way until they had one for each slot. The score ranges of assets/content/champions.txt are
// meant for players who know 60 %. Who types wins three duels in four on the first level, two in five on the
// last, evenly between. Who never types wins nearly every other one on the first and one in ten on the last,
// where he had better learn to type. Fails when a level is further than 5 % from that.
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

constexpr double TOLERANCE = 0.05;

// How he answers what he knows, and the part of his duels that he shall win.
struct Candidate {
  const char* name;
  double types, onFirstLevel, onLastLevel;
};
constexpr Candidate CANDIDATES[] = {{"types", 1, 0.75, 0.42}, {"never types", 0, 0.45, 0.10}};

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

// Whether the level gives him his chance.
bool printLevel(int position, int last, const Player& player, const Candidate& candidate, int duels) {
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
  const double way = (position - 1.0) / std::max(last - 1, 1);
  const double wanted = std::lerp(candidate.onFirstLevel, candidate.onLastLevel, way);
  const bool isFair = std::abs(wins - wanted) <= TOLERANCE;
  std::printf("  | %4.0f %%  %4.0f %%%s\n", wins * 100, wanted * 100, isFair ? "" : "  !");
  return isFair;
}

}  // namespace

int main(int count, char** arguments) {
  Player player;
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
    const int last = LevelSystem::inst().levelsCount();
    for (const auto& candidate : CANDIDATES) {
      player.types = candidate.types;
      std::printf("Who %s\nlevel  champions                                super  |  wins  wanted\n",
                  candidate.name);
      for (int position = 1; position <= last; ++position)
        unfair += !printLevel(position, last, player, candidate, duels);
    }
  } else {
    std::fprintf(stderr, "duels: the levels can't be read\n");
    unfair = 1;
  }
  std::filesystem::remove_all(data);
  return unfair ? 1 : 0;
}
