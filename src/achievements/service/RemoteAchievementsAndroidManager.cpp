#include "achievements/service/RemoteAchievementsAndroidManager.h"

#include "achievements/service/RemoteAchievementNotes.h"
#include "core/NavigationNotes.h"
#include "device/Clock.h"

namespace quorbel {

namespace {

constexpr std::int64_t LOAD_SPACING = 20000;  // milliseconds
constexpr const char *KEPT_FOR_LATER = "the data was successfully modified locally",
                     *REMEMBERED = "but some cached data was available";

bool says(const GameService::Report& report, const char* words) {
  return report.text.find(words) != std::string::npos;
}

}  // namespace

void RemoteAchievementsAndroidManager::build() {
  const auto onSignedIn = [this] {
    runSignInCallback(COMPLETE);
    loadAchievements();
  };
  const auto onLoaded = [this](const Report& report) {
    isLoading_ = false;
    tell(report);
  };
  const auto onReported = [this](const Report& report) {
    sendNotification(RemoteAchievementUpdatedNote(report.id, true));
  };
  hear(GameService::SIGNED_IN, {this, onSignedIn});
  hear(GameService::SIGN_IN_FAILED, {this, [this] { runSignInCallback(CANCELLED); }});
  hear(GameService::SIGNED_OUT, {this, [this] { runSignInCallback(SIGNED_OUT); }});
  hear(GameService::LOADED, {this, onLoaded});
  hear(GameService::LOAD_FAILED, {this, &RemoteAchievementsAndroidManager::onLoadFailed});
  hear(GameService::REPORTED, {this, onReported});
  hear(GameService::REPORT_FAILED, {this, &RemoteAchievementsAndroidManager::onReportFailed});
  listen([this](const AppActivateDeactivateNote& note) {
    if (note.eventType == AppActivateDeactivateNote::ACTIVATE && !isSigningIn_) signIn(nullptr);
  });
}

void RemoteAchievementsAndroidManager::signIn(Callback<int> callback) {
  signInCallback_ = std::move(callback);
  const bool asks = service().isSignedIn() || countSigninSkeep_ == 0;
  if (isSigningIn_ || !asks || !service().isSupported()) return runSignInCallback(CANCELLED);
  isSigningIn_ = true;
  service().signIn();
}

bool RemoteAchievementsAndroidManager::reportAchievement(const std::string& id, int points,
                                                         bool isIncremented) {
  if (!service().isSignedIn()) return false;
  if (isIncremented)
    service().increment(id, points);
  else
    service().unlock(id);
  return true;
}

void RemoteAchievementsAndroidManager::loadAchievements() {
  if (!service().isSignedIn() || isLoading_ || Clock::uptime() - lastLoad_ <= LOAD_SPACING) return;
  lastLoad_ = Clock::uptime();
  isLoading_ = true;
  service().load();
}

void RemoteAchievementsAndroidManager::onLoadFailed(const Report& report) {
  isLoading_ = false;
  log("load failed", report.text);
  if (says(report, REMEMBERED)) tell(report);
}

void RemoteAchievementsAndroidManager::onReportFailed(const Report& report) {
  log("report failed", report.id + " " + report.text);
  sendNotification(RemoteAchievementUpdatedNote(report.id, says(report, KEPT_FOR_LATER)));
}

}  // namespace quorbel
