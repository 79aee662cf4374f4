/*
 * Carries out one typed line on the player's progress. play() hands it to follow(), which reads
 * the words and picks a result, a win, a purchase or a reset. Results and wins are held against
 * the rules of LevelSystem before they change anything; a broken rule throws, and play() turns
 * that into a message and false.
 */
#include "Results.h"

#include <cstdio>
#include <sstream>
#include <stdexcept>
#include <vector>

#include "levels/CreateLevelSequencesCommand.h"
#include "levels/LevelSystem.h"

namespace quorbel {

namespace {

// Both the number of ordinary champions, 0 to 5, and the index that stands for the super champion.
constexpr int SUPER = 6;

[[noreturn]] void refuse(const char* why) { throw std::runtime_error(why); }

void playSlot(int level, int champion, int slot, int points) {
  auto& levels = LevelSystem::inst();
  if (levels.canPlayToQuestion(level, champion, slot) != Playable::NOW)
    refuse("this slot is full, or there is none");
  const auto change = levels.addToProgress(level, champion, slot, points);
  std::printf("level %d, champion %d, slot %d: %d points%s\n", level, champion, slot, change.points,
              change.isNew ? ", the first" : "");
}

void playChampion(int level, int champion, int result) {
  auto& levels = LevelSystem::inst();
  if (levels.canPlayWithChampion(level, champion) != Playable::NOW) refuse("this duel is not open");
  const auto change = levels.setProgress(level, champion, result);
  std::printf("level %d, champion %d: %s\n", level, champion, change.isNew ? "beaten" : "lost");
}

void playSuperChampion(int level, int result) {
  auto& levels = LevelSystem::inst();
  if (levels.canPlayWithSuperChampion(level) != Playable::NOW) refuse("this duel is not open");
  levels.setLevelProgress(level, result);
  std::printf("level %d, super champion: %s\n", level, result > 0 ? "beaten" : "lost");
}

// The numbers are level, champion and slot, or level and SUPER. DUEL in the last place means a
// duel, whose result is only 0 or 1. The level is checked first, before anything is asked about
// its champions.
void playResult(const std::vector<int>& at, int points) {
  const auto& levels = LevelSystem::inst();
  if (!levels.levelIsOpen(at[0])) refuse("this level is closed");
  const bool isDuel = at.back() == LevelProgress::DUEL;
  if (points < 0 || points > (isDuel ? 1 : LevelProgress::FULL_TOKEN)) refuse("nobody wins that");
  if (at.size() == 2 && at[1] != SUPER) refuse("which slot?");
  if (at.size() == 2) return playSuperChampion(at[0], points);
  // A negative index locks nobody; otherwise champions after it are refused.
  const int last = levels.getLastOpenedChampionIndex(at[0]);
  if (at[1] < 0 || at[1] >= SUPER || (last >= 0 && at[1] > last)) refuse("this champion is locked");
  return isDuel ? playChampion(at[0], at[1], points) : playSlot(at[0], at[1], at[2], points);
}

void win(int level) {
  auto& levels = LevelSystem::inst();
  if (!levels.levelIsOpen(level)) refuse("this level is closed");
  // Fills the slots and beats the six champions before the super champion, without asking whether
  // each step is open.
  for (int champion = 0; champion < SUPER; ++champion) {
    for (int slot = 0; slot < LevelProgress::DUEL; ++slot) levels.addToProgress(level, champion, slot, 3);
    levels.setProgress(level, champion, 1);
  }
  levels.setLevelProgress(level, 1);
  std::printf("level %d: completed\n", level);
}

void follow(const std::string& line) {
  std::istringstream words(line);
  std::string word;
  std::vector<int> at;
  // Stops at the first word that isn't a number and keeps it: "2 0 3 +1" leaves 2, 0, 3 in at and
  // "+1" in word.
  while (words >> word && word.find_first_not_of("0123456789") == std::string::npos)
    at.push_back(std::stoi(word));
  if ((at.size() == 2 || at.size() == 3) && word.size() == 2 && word[0] == '+')
    return playResult(at, word[1] - '0');
  int level = 0;
  if (at.empty() && word == "win" && words >> level) return win(level);
  if (at.empty() && word == "buy") return void(ProgressManager::instance().openNextLevel());
  if (at.empty() && word == "reset") {
    LevelSystem::inst().resetProgress();
    // The sequences are made anew after a reset, as openGame does at the start.
    Core::runCommand<CreateLevelSequencesCommand>();
    return;
  }
  refuse("not understood");
}

}  // namespace

// The handler covers the whole body, so a number too big for std::stoi is reported like any
// refusal.
bool play(const std::string& line) try {
  follow(line);
  return true;
} catch (const std::exception& why) {
  std::fprintf(stderr, "levels: \"%s\": %s\n", line.c_str(), why.what());
  return false;
}

}  // namespace quorbel
