#include "achievements/service/RemoteAchievemenstIOSManager.h"

namespace quorbel {

void RemoteAchievemenstIOSManager::init() {
  if (!service().isSupported()) return log("not supported", "");
  const auto onSignedIn = [this] {
    wasSignedIn_ = true;
    service().showBanners();
    loadAchievements();
  };
  hear(GameService::SIGNED_IN, {this, onSignedIn});
  hear(GameService::LOADED, {this, [this](const Report& report) { tell(report); }});
  const auto onFailure = [this](const char* event) {
    hear(event, {this, [event](const Report& report) { log(event, report.id + " " + report.text); }});
  };
  onFailure(GameService::SIGN_IN_FAILED);
  onFailure(GameService::LOAD_FAILED);
  onFailure(GameService::REPORT_FAILED);
  service().showBanners();
  if (!service().isSignedIn()) service().signIn();
}

bool RemoteAchievemenstIOSManager::reportAchievement(const std::string& id, int points, bool) {
  if (!isReady()) return false;
  service().report(id, points);
  return true;
}

void RemoteAchievemenstIOSManager::loadAchievements() {
  if (isReady()) service().load();
}

}  // namespace quorbel
