#pragma once

#include <vector>

#include "levels/LevelEnum.h"

namespace quorbel {

// Which levels are open or completed, as the map shows them. Its corridor has one page for each level,
// counted from 0, and a last page behind them. Only updateOpenLevels() reads the player's progress: so the
// map can still show how things were before a game, and then change them before the player's eyes.
class LevelUtils {
 public:
  static constexpr int IS_CLOSED = 0, IS_OPENED = 1, IS_SPECIAL = 2;

  // Reads the player's progress. Returns for each page whether it IS_CLOSED, IS_OPENED or IS_SPECIAL; the
  // list stays valid and is kept up to date.
  const std::vector<int>& updateOpenLevels();
  const std::vector<int>& pagesStatuses() const { return pagesStatuses_; }  // each from LevelEnum
  int pagesCount() const { return int(openedLevels_.size()); }              // the last page isn't counted

  void openLevel(int page);
  // Marks the page as completed and the next default page as opened. Returns that next page.
  int completeDefaultLevel(int page);
  // Marks the page as completed and returns the next default page, which isn't changed.
  int completeSpecialLevel(int page);

  // Returns this page, or the first one behind it, that is a default level; the last page when there is none.
  int getNextDefaultLevelIndex(int page) const;
  int getOpenedGalleryPagesCount() const;  // how many lie before the dark part of the corridor
  int getActualPageIndex() const;          // where the player goes on; the last page when everything is won
  int levelType(int position) const;       // position of the level, from 1
  bool canShowRatePopup(int page) const;   // whether the popup may come once this page is completed

 private:
  std::vector<int> openedLevels_, pagesStatuses_;
};

}  // namespace quorbel
