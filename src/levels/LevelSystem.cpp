/*
 * Turns map positions into levels and passes each question or result on to where it belongs.
 * Recording goes through the progress manager, which is given the level itself; questions about
 * slots and duels go to the level's LevelProgress, found by of(). A position without a level is
 * harmless on either path: nothing is recorded, and questions are answered as for a level never
 * played.
 */
#include "levels/LevelSystem.h"

namespace quorbel {

LevelSystem& LevelSystem::inst() {
  static const auto system = make<LevelSystem>();
  return *system;
}

void LevelSystem::init() { progress().init(levels().getDefaultLevels(), levels().getSpecialLevels()); }

// The progress is read first, then init() hands it the default and special levels again.
void LevelSystem::readAgain() {
  progress().readAgain();
  init();
}

// Returns a reference, either into the manager's progress or to one shared empty object, so
// callers needn't test for a missing level.
const LevelProgress& LevelSystem::of(int position) const {
  static const LevelProgress none;
  const auto level = getLevel(position);
  return level ? progress().of(*level) : none;
}

ProgressChange LevelSystem::setProgress(int position, int championIndex, int result) {
  const auto level = getLevel(position);
  // Without a level the default ProgressChange comes back: isNew is false and prevPoints is -1.
  return level ? progress().setProgress(*level, championIndex, result) : ProgressChange{};
}

ProgressChange LevelSystem::addToProgress(int position, int championIndex, int slot, int points) {
  const auto level = getLevel(position);
  return level ? progress().addToProgress(*level, championIndex, slot, points) : ProgressChange{};
}

void LevelSystem::setLevelProgress(int position, int result) {
  if (const auto level = getLevel(position)) progress().setLevelProgress(*level, result);
}

std::vector<int> LevelSystem::getProgressForLevel(int position) const { return of(position).duels(); }

std::vector<int> LevelSystem::getProgressForChampion(int position, int championIndex) const {
  return of(position).tokens(championIndex);
}

int LevelSystem::canPlayToQuestion(int position, int championIndex, int slot) const {
  return of(position).canPlayToQuestion(championIndex, slot);
}

int LevelSystem::canPlayWithChampion(int position, int championIndex) const {
  return of(position).canPlayWithChampion(championIndex);
}

int LevelSystem::canPlayWithSuperChampion(int position) const {
  return of(position).canPlayWithSuperChampion();
}

bool LevelSystem::levelIsOpen(int position) const {
  const auto level = getLevel(position);
  // Unlike the questions answered through of(), this one needs the level itself; a missing level
  // counts as closed.
  return level && progress().levelIsOpen(*level);
}

int LevelSystem::getLastOpenedChampionIndex(int position) const {
  return of(position).getLastOpenedChampionIndex();
}

int LevelSystem::incLevelVisitsCount(int position) {
  const auto level = getLevel(position);
  return level ? progress().incLevelVisitsCount(*level) : -1;
}

}  // namespace quorbel
