/*
 * Keeps the map's own picture of the levels in two lists: a flag for each level, and a status for
 * each page. updateOpenLevels() fills both from the managers and must run first; the other methods
 * change or search these lists without touching the saved progress. The flags decide which page is
 * the next default one, the statuses how far the corridor is open. The status list can be one
 * longer than the flags, when the last page has been opened.
 */
#include "levels/LevelUtils.h"

#include <algorithm>

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "levels/LevelManager.h"
#include "levels/ProgressManager.h"

namespace quorbel {

const std::vector<int>& LevelUtils::updateOpenLevels() {
  const auto& levels = LevelManager::instance();
  const auto& progress = ProgressManager::instance();
  const auto count = std::size_t(levels.levelsCount());
  openedLevels_.resize(count);
  // Never shrinks, so the status of the last page survives another update.
  pagesStatuses_.resize(std::max(count, pagesStatuses_.size()));
  for (std::size_t page = 0; page < count; ++page) {
    // Pages count from 0 and levels from firstLevelIndex, hence the shift.
    const auto level = levels.getLevel(int(page) + LevelManager::firstLevelIndex);
    if (!level) continue;
    const bool isSpecial = level->type == LevelEnum::TYPE_SPECIAL;
    openedLevels_[page] = isSpecial ? IS_SPECIAL : progress.levelIsOpen(*level) ? IS_OPENED : IS_CLOSED;
    pagesStatuses_[page] = progress.levelStatus(*level);
  }
  return openedLevels_;
}

void LevelUtils::openLevel(int page) {
  if (page < 0 || page >= pagesCount()) return;
  int& flag = openedLevels_[std::size_t(page)];
  if (flag != IS_SPECIAL) flag = IS_OPENED;
}

int LevelUtils::getNextDefaultLevelIndex(int page) const {
  // The clamp lets callers pass page + 1 behind the last level; the search is then empty and
  // returns pagesCount(). With the flags {opened, special, closed}, page 1 gives 2 and page 3
  // gives 3.
  const auto from = openedLevels_.begin() + std::clamp(page, 0, pagesCount());
  return int(std::find_if(from, openedLevels_.end(), [](int flag) { return flag != IS_SPECIAL; }) -
             openedLevels_.begin());
}

int LevelUtils::completeDefaultLevel(int page) {
  const int next = completeSpecialLevel(page);
  // With three levels, completing page 2 gives next = 3. If the list still has three entries, it
  // needs a fourth before the write below.
  if (next == int(pagesStatuses_.size())) pagesStatuses_.push_back(0);  // the last page has opened
  pagesStatuses_[std::size_t(next)] = LevelEnum::STATUS_IS_OPENED;
  return next;
}

int LevelUtils::completeSpecialLevel(int page) {
  if (page >= 0 && page < pagesCount()) pagesStatuses_[std::size_t(page)] = LevelEnum::STATUS_IS_COMPLETED;
  return getNextDefaultLevelIndex(page + 1);
}

int LevelUtils::getOpenedGalleryPagesCount() const {
  const int pages = pagesCount();
  // Once the last level is completed the last page counts too, even if it has no status yet.
  if (pages > 0 && pagesStatuses_[std::size_t(pages - 1)] == LevelEnum::STATUS_IS_COMPLETED) return pages + 1;
  return int(std::find(pagesStatuses_.begin(), pagesStatuses_.end(), LevelEnum::STATUS_IS_COSED) -
             pagesStatuses_.begin());
}

int LevelUtils::getActualPageIndex() const {
  const auto end = pagesStatuses_.begin() + pagesCount();
  // A page with the special status goes before any opened level. The search stops at pagesCount(),
  // so the last page is never taken for a level.
  const auto special = std::find(pagesStatuses_.begin(), end, LevelEnum::STATUS_IS_SPECIAL);
  if (special != end) return int(special - pagesStatuses_.begin());
  for (int page = pagesCount() - 1; page >= 0; --page) {
    const auto index = std::size_t(page);
    // Status and flag must agree: completeDefaultLevel() changes the status alone, so the next
    // page isn't chosen until openLevel() has set its flag.
    if (pagesStatuses_[index] == LevelEnum::STATUS_IS_OPENED && openedLevels_[index] == IS_OPENED)
      return page;
  }
  return pagesCount();
}

int LevelUtils::levelType(int position) const {
  const auto level = LevelManager::instance().getLevel(position);
  return level ? level->type : LevelEnum::TYPE_DEFAULT;
}

bool LevelUtils::canShowRatePopup(int page) const {
  // Steps back to the nearest completed page and counts it from 1; only even numbers pass. Page 3
  // completed gives 4 and may show the popup, page 2 gives 3 and may not.
  int number = std::min(page + 1, pagesCount());
  while (number > 0 && pagesStatuses_[std::size_t(number - 1)] != LevelEnum::STATUS_IS_COMPLETED) --number;
  if (number == 0 || number % 2 != 0) return false;
  // The stored mark is loaded only when the number fits; once it is set, the popup stays away.
  return !SORepository(SOEnum::RATE_SO_NAME).load()[SOEnum::RATE_SO_NAME].truthy();
}

}  // namespace quorbel
