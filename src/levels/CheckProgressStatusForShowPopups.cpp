#include "levels/CheckProgressStatusForShowPopups.h"

#include <algorithm>

#include "core/TextsEnum.h"
#include "levels/LevelProgress.h"
#include "notes/LevelNotes.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

void CheckProgressStatusForShowPopups::execute(std::any data) {
  const Params params = Params::read<Params>(data);
  const auto change = params.get<ProgressChange>("jeton");
  const int gameType = params.get<int>("gameType");
  const auto announce = [this](const char* text, int state) {
    sendNotification(PushPopupToShowOnScreen("BottomPopup", "MapScreen", {{"text", text}}, state));
  };
  if (!change.isNew) return;

  if (gameType == 0 && Tutorial::conditions().canShowBottomChampionPopup()) {
    const auto tokens = params.get<std::vector<int>>("tokens");
    if (tokens.size() < 6) return;
    const bool allFull = std::count(tokens.begin(), tokens.end(), LevelProgress::FULL_TOKEN) == 6;
    announce(allFull ? TextsEnum::READY_TO_PLAY_WITH_CHAMPION_DEFI_AND_FULL_MAX_JETONS
                     : TextsEnum::READY_TO_PLAY_WITH_CHAMPION_DEFI,
             2);
  }
  if (gameType == 1 && change.id == 5 && Tutorial::conditions().canShowBottomSuperChampionPopup())
    announce(TextsEnum::READY_TO_PLAY_WITH_SUPER_CHAMPION_DEFI, 1);
}

}  // namespace quorbel
