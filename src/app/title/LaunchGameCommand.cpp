#include "app/title/LaunchGameCommand.h"

#include "core/MainScreens.h"
#include "core/MapParams.h"
#include "core/NavigationNotes.h"
#include "core/ToMap.h"
#include "credits/gift/CheckDailyRewardCommand.h"
#include "notes/SettingsNotes.h"
#include "play/Model.h"
#include "profile/signup/RegistrationScreen1Step.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "shop/adverts/AdManager.h"
#include "tutorial/LaunchTutorialCommand.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

void LaunchGameCommand::execute(int launchCount) {
  sendNotification(ShowSettingsNote::closed());
  const bool first = launchCount < 2;
  if (!first || !Tutorial::isComplete() || !AdManager::instance().hasFetchedAd()) return goOn();
  const auto onClosed = [this, kept = sharedOf(this)] {
    StatisticManager::instance().sendTag("Lancement::Publicite_interstitiel");
    goOn();
  };
  AdManager::instance().showFetchedAd({this, onClosed});
}

void LaunchGameCommand::goOn() {
  if (Tutorial::inProgress()) return runCommand<LaunchTutorialCommand>();
  runCommand<CheckDailyRewardCommand>(CheckDailyRewardCommand::ACTION_TYPE_SEND_REQUEST);
  if (Services::getInstance().isFBInit() || Model::player()->hasData())
    return ToMap::enter({MapParams::OPEN_ACTUAL_SCREEN(true)});
  using Form = RegistrationScreen1Step;
  sendNotification(ShowScreenNote(
      Form::NAME, {Form::DATA({Form::NEXT_SCREEN(MainScreens::MAP),
                               Form::NEXT_SCREEN_DATA({MapParams::OPEN_ACTUAL_SCREEN(true)})})}));
}

}  // namespace quorbel
