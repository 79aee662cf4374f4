/*
 * Prints the map as a text table, one row for each level page and a last one for the end.
 * LevelUtils gives the pages and their statuses, LevelSystem the points and the duels that are
 * open.
 */
#include "Corridor.h"

#include <cstdio>
#include <string>

#include "levels/LevelSystem.h"
#include "levels/LevelUtils.h"

namespace quorbel {

namespace {

// The status number is the index, so the order must stay that of LevelEnum.
constexpr const char* STATUSES[] = {"closed", "opened", "special", "completed"};  // of LevelEnum

char mark(int duel) { return duel == Playable::NOW ? '!' : duel == Playable::NOT_YET ? ' ' : '*'; }

// Points 3 and 1 give "31----" and then the mark; the padding keeps the columns aligned.
std::string champion(int position, int index) {
  const auto& levels = LevelSystem::inst();
  std::string slots;
  for (int points : levels.getProgressForChampion(position, index)) slots += std::to_string(points);
  slots.resize(6, '-');
  return slots + mark(levels.canPlayWithChampion(position, index));
}

}  // namespace

void printCorridor() {
  LevelUtils pages;
  // Brings the statuses up to date before they are read below.
  pages.updateOpenLevels();
  const int count = pages.pagesCount(), actual = pages.getActualPageIndex();
  std::printf(
      "   level     status     points of the six champions, ! ready for the duel, * beaten    super\n");
  for (int page = 0; page < count; ++page) {
    const int position = page + LevelManager::firstLevelIndex;
    const auto level = LevelSystem::inst().getLevel(position);
    const bool isSpecial = level->type == LevelEnum::TYPE_SPECIAL;
    std::printf("%s %2d %-7s%-10s", page == actual ? ">" : " ", position, isSpecial ? "special" : "",
                STATUSES[pages.pagesStatuses()[std::size_t(page)]]);
    for (int index = 0; index < 6; ++index) std::printf(" %s", champion(position, index).c_str());
    std::printf("  %c %s\n", mark(LevelSystem::inst().canPlayWithSuperChampion(position)),
                level->superChampion->name.c_str());
  }
  // The end is one page beyond the levels, hence count + 1 and the index count.
  std::printf("%s    the end   %d of %d pages stand in the light\n", actual == count ? ">" : " ",
              pages.getOpenedGalleryPagesCount(), count + 1);
}

}  // namespace quorbel
