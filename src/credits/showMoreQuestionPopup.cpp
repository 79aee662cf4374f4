#include "credits/showMoreQuestionPopup.h"

#include "core/Constants.h"
#include "core/Core.h"
#include "core/NavigationNotes.h"
#include "core/PlayerSettings.h"
#include "credits/MoreQuestionsButtonsPopup.h"
#include "credits/MoreQuestionsSwitchPopup.h"
#include "device/ReminderService.h"

namespace quorbel {

void showMoreQuestionPopup(int needCredits) {
  const Params data =
      needCredits > 0 ? Params{MoreQuestionsButtonsPopup::NEED_CREDITS(needCredits)} : Params();
  if (!ReminderService::inst().isSupported() ||
      PlayerSettings::inst().get(Constants::SETTINGS_FULL_QUESTIONS_NOTIFICATION))
    return Core::sendNotification(ShowPopupNote(MoreQuestionsButtonsPopup::NAME, data));
  Core::sendNotification(
      ShowPopupNote(MoreQuestionsSwitchPopup::NAME,
                    {MoreQuestionsSwitchPopup::ACTIVE(false), MoreQuestionsSwitchPopup::NEXT_DATA(data)}));
}

}  // namespace quorbel
