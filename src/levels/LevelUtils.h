#pragma once

#include <vector>

#include "levels/LevelEnum.h"

namespace quorbel {

// The map's own picture of the levels: a corridor of pages, counted from 0, and a last one behind all levels.
// It reads the progress only when it is told to, so the map can show how things were before a game and then
// let them change before the player's eyes.
class LevelUtils {
 public:
  static constexpr int IS_CLOSED = 0, IS_OPENED = 1, IS_SPECIAL = 2;

  const std::vector<int>& updateOpenLevels();  // reads the progress; the answer stays valid and up to date
  const std::vector<int>& pagesStatuses() const { return pagesStatuses_; }  // of LevelEnum
  int pagesCount() const { return int(openedLevels_.size()); }              // without the last one

  void openLevel(int page);
  int completeDefaultLevel(int page);  // opens the next default page and answers it
  int completeSpecialLevel(int page);  // answers the next default page

  int getNextDefaultLevelIndex(int page) const;  // from this page on; the last page when there is none
  int getOpenedGalleryPagesCount() const;        // in front of the dark
  int getActualPageIndex() const;                // where the player goes on; the last page when all is won
  int levelType(int position) const;             // position of the level, from 1
  bool canShowRatePopup(int page) const;         // after this page was completed

 private:
  std::vector<int> openedLevels_, pagesStatuses_;
};

}  // namespace quorbel
