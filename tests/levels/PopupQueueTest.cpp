#include "levels/PopupQueue.h"
#include "ui/popups/BottomPopup.h"

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "levels/CheckProgressStatusForShowPopups.h"
#include "levels/LevelProgress.h"
#include "support/DeviceTest.h"

namespace quorbel {

namespace {

struct PopupQueueTest : DeviceTest {
  struct Screen : AbstractModel {
    void build() override {
      listen([this](const ShowPopupNote& note) { shown = note.params.get(BottomPopup::TEXT); });
    }
    std::string shown;
  };
  std::string look(int state) {
    screen->shown.clear();
    queue->pop(state);
    return screen->shown;
  }
  void answered(const ProgressChange& change, const std::vector<int>& tokens) {
    Core::runCommand<CheckProgressStatusForShowPopups>(GameTypeEnum::QUESTION, change, tokens);
  }
  void duel(const ProgressChange& change) {
    Core::runCommand<CheckProgressStatusForShowPopups>(GameTypeEnum::CHAMPION, change);
  }
  const std::shared_ptr<PopupQueue> queue = make<PopupQueue>("MapScreen");
  const std::shared_ptr<Screen> screen = make<Screen>();
  const std::string improve = "Vous pouvez désormais affronter le Champion ou améliorer vos jetons\u00A0!",
                    full = "Vous pouvez désormais affronter le Champion\u00A0!",
                    super = "Vous pouvez désormais affronter le Super Champion";
};

}  // namespace

TEST_F(PopupQueueTest, TheMapTellsWhatAResultHasOpened) {
  answered({.isNew = true}, {5, 5, 5, 5, 5});
  answered({.isNew = false}, {5, 5, 5, 5, 5, 5});
  duel({.isNew = true, .id = 4});
  duel({.isNew = false, .id = 5});
  EXPECT_EQ(look(1) + look(2), "");
  answered({.isNew = true}, {5, 5, 0, 5, 5, 5});
  EXPECT_EQ(look(-1) + look(1), "");
  EXPECT_EQ(look(2), improve);
  EXPECT_EQ(look(2), "");
  answered({.isNew = true}, {5, 5, 5, 5, 5, 5});
  EXPECT_EQ(look(2), full);
}

TEST_F(PopupQueueTest, OnlyTheNewestIsLookedAt) {
  answered({.isNew = true}, {5, 5, 5, 5, 5, 5});
  duel({.isNew = true, .id = 5});
  EXPECT_EQ(look(2), "");
  EXPECT_EQ(look(1), super);
  duel({.isNew = true, .id = 5});
  queue->clearQueue(2);
  EXPECT_EQ(look(1), super);
  EXPECT_EQ(look(2), "");
}

}  // namespace quorbel
