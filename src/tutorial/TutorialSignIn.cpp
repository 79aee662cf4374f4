#include "tutorial/TutorialSignIn.h"

#include "core/AbstractView.h"
#include "core/MainPopups.h"
#include "core/NavigationNotes.h"
#include "server/Services.h"
#include "stage/Stage.h"
#include "tutorial/Phase.h"
#include "tutorial/Tutorial.h"
#include "tutorial/TutorialLinks.h"

namespace quorbel {

namespace {
constexpr const char* HAS_ACCOUNT = "ACTION_COMPLETE";
constexpr double GUIDE_FOLLOWS = 0.2;  // seconds
}  // namespace

void TutorialSignIn::ask(const Event& tap) {
  auto& tutorial = Tutorial::instance();
  if (tutorial.waitToUserAction()) {
    if (!std::exchange(tapWaits_, true)) tutorial.pushCallback(this, [this, tap] { ask(tap); });
    return;
  }
  tapWaits_ = false;
  if (Tutorial::conditions().hasUserData()) {
    end(true);
    return play(tap);
  }
  Core::sendNotification(ShowPopupNote(MainPopups::SIGN_IN));
  if (const auto popup = Core::getElement<AbstractView>(MainPopups::SIGN_IN))
    popup->asset()->addEventListener(HAS_ACCOUNT, {this, &TutorialSignIn::afterSignIn});
  Stage::current()->clock()->delayCall({this, [this] { explain(); }}, GUIDE_FOLLOWS);
}

void TutorialSignIn::afterSignIn() {
  if (Tutorial::instance().phase() == Phase::ACCOUNT) end(Services::getInstance().isFBInit());
}

void TutorialSignIn::end(bool loggedIn) {
  Tutorial::instance().nextPhase();
  Tutorial::conditions().isSettingsBadgeButtonEnable = true;
  open();
  TutorialLinks::inst().checkLoginBadges(loggedIn);
}

}  // namespace quorbel
