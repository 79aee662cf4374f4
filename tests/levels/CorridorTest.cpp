#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "levels/CreateLevelSequencesCommand.h"
#include "levels/LevelSystem.h"
#include "levels/LevelUtils.h"
#include "server/ServerTest.h"

namespace quorbel {

namespace {

using Pages = std::vector<int>;

// Three ordinary levels, and a special one that an update has brought.
struct CorridorTest : ServerTest {
  CorridorTest() {
    Files::write(assets_ + "/build.properties", "app.version=1.9.5");
    package(1);
    const auto content = emptyContent();
    for (int id = 1; id <= 7; ++id) content->ask("INSERT INTO Champion (id) VALUES (?)", {id});
    for (const char* level : {"1, 1, 0, '', 7", "2, 2, 0, '1.9.5', 7", "3, 3, 0, '', 7", "9, 9, 1, '', 7",
                              "4, 4, 0, '1.10.0', 7", "5, 5, 0, '', 8"})
      content->ask(std::string("INSERT INTO Level (id, level, type, target_version, champion_super_id,"
                               " champion_a_id, champion_b_id, champion_c_id, champion_d_id, champion_e_id,"
                               " champion_f_id) VALUES (") +
                   level + ", 1, 2, 3, 4, 5, 6)");
    EXPECT_TRUE(waitFor([] { return DatabaseManager::instance().isOpen(); }));
    EXPECT_TRUE(waitFor([] { return LevelManager::instance().levelsCount() > 0; }));
    LevelSystem::inst().init();
    Core::runCommand<CreateLevelSequencesCommand>();
  }
  void win(int position) {
    LevelSystem::inst().addToProgress(position, 0, 0, 1);
    LevelSystem::inst().setLevelProgress(position, 1);
  }
  const Pages& statuses() {
    pages.updateOpenLevels();
    return pages.pagesStatuses();
  }
  LevelUtils pages;
};

}  // namespace

TEST_F(CorridorTest, TheCatalogueHoldsWhatThisVersionCanShow) {
  const auto& levels = LevelManager::instance();
  EXPECT_EQ(levels.getLevelSequence(),
            (std::vector{1, 9, 2, 3}));  // 4 is for a later game, 5 lacks a champion
  EXPECT_EQ(levels.getLevel(2)->location, 2);
  EXPECT_EQ(levels.getLevel(1)->location, 1);
  EXPECT_FALSE(levels.getLevel(0) || levels.getLevel(5));
  EXPECT_TRUE(levels.isLastLevel(4));
  EXPECT_EQ(levels.getNextDefaultLevelIndex(2), 2);
  EXPECT_EQ(levels.getNextDefaultLevelIndex(5), -1);
}

TEST_F(CorridorTest, PagesOpenAsTheirLevelsAreWon) {
  EXPECT_EQ(statuses(), (Pages{1, 2, 0, 0}));
  EXPECT_EQ(pages.updateOpenLevels(), (Pages{1, 2, 0, 0}));
  EXPECT_EQ(pages.getActualPageIndex(), 1);  // a special level comes first
  EXPECT_EQ(pages.getOpenedGalleryPagesCount(), 2);
  win(2);
  EXPECT_EQ(statuses(), (Pages{1, 3, 0, 0}));
  EXPECT_EQ(pages.getActualPageIndex(), 0);
  win(1);
  EXPECT_EQ(statuses(), (Pages{3, 3, 1, 0}));
  EXPECT_EQ(pages.getActualPageIndex(), 2);
  EXPECT_EQ(pages.getOpenedGalleryPagesCount(), 3);

  win(3), win(4);  // the page before the player's eyes changes only when it is told
  EXPECT_EQ(pages.completeDefaultLevel(2), 3);
  pages.openLevel(3);
  EXPECT_EQ(pages.pagesStatuses(), (Pages{3, 3, 3, 1}));
  EXPECT_EQ(pages.completeDefaultLevel(3), 4);
  EXPECT_EQ(pages.pagesStatuses(), (Pages{3, 3, 3, 3, 1}));
  EXPECT_EQ(statuses(), (Pages{3, 3, 3, 3, 1}));
  EXPECT_EQ(pages.getOpenedGalleryPagesCount(), 5);
  EXPECT_EQ(pages.getActualPageIndex(), 4);  // nothing is left but the last page
}

TEST_F(CorridorTest, EverySecondCompletedPageAsksForARating) {
  statuses();
  EXPECT_FALSE(pages.canShowRatePopup(3));
  win(1), statuses();
  EXPECT_FALSE(pages.canShowRatePopup(3));
  win(2), statuses();
  EXPECT_TRUE(pages.canShowRatePopup(1));
  EXPECT_TRUE(pages.canShowRatePopup(2));
  EXPECT_FALSE(pages.canShowRatePopup(0));
  SORepository(SOEnum::RATE_SO_NAME).save(Value::Map{{SOEnum::RATE_SO_NAME, true}});
  EXPECT_FALSE(pages.canShowRatePopup(1));
}

}  // namespace quorbel
