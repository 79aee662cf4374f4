#include "tutorial/TutorialLoseChampionScreenController.h"

#include "core/TextsEnum.h"

namespace quorbel {

void TutorialLoseChampionScreenController::appearHandler() {
  replayBtn->visible(canReplay());
  replayBtn->text(TextsEnum::REPLAY);
  returnBtn->visible(phase() == Phase::REMATCH);
}

}  // namespace quorbel
