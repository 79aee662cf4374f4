#include "levels/CheckProgressStatusForShowPopups.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "core/MainScreens.h"
#include "core/TextsEnum.h"
#include "levels/LevelProgress.h"
#include "levels/level/MapChampion.h"
#include "notes/LevelNotes.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

namespace {

constexpr int SLOTS = Constants::QUESTIONS_COUNT_IN_SET,
              LAST_CHAMPION = Constants::CHAMPIONS_COUNT_IN_LEVEL - 1;

// The map says it as soon as the player comes into that state of the level.
void announce(const char* text, int mapState) {
  Core::sendNotification(
      PushPopupToShowOnScreen(BottomPopup::NAME, MainScreens::MAP, {BottomPopup::TEXT(text)}, mapState));
}

}  // namespace

void CheckProgressStatusForShowPopups::execute(int gameType, const ProgressChange& change,
                                               const std::vector<int>& tokens) {
  if (!change.isNew) return;

  if (gameType == GameTypeEnum::QUESTION && Tutorial::conditions().canShowBottomChampionPopup()) {
    if (tokens.size() < SLOTS) return;
    const bool allFull = std::count(tokens.begin(), tokens.end(), LevelProgress::FULL_TOKEN) == SLOTS;
    announce(allFull ? TextsEnum::READY_TO_PLAY_WITH_CHAMPION_DEFI_AND_FULL_MAX_JETONS
                     : TextsEnum::READY_TO_PLAY_WITH_CHAMPION_DEFI,
             MapChampion::STATE_CHAMPION);
  }
  if (gameType == GameTypeEnum::CHAMPION && change.id == LAST_CHAMPION &&
      Tutorial::conditions().canShowBottomSuperChampionPopup())
    announce(TextsEnum::READY_TO_PLAY_WITH_SUPER_CHAMPION_DEFI, MapChampion::STATE_SUPER_CHAMPION);
}

}  // namespace quorbel
