#include "achievements/RemoteAchievementsManager.h"

#include <algorithm>

#include "achievements/service/RemoteAchievemenstIOSManager.h"
#include "achievements/service/RemoteAchievementNotes.h"
#include "achievements/service/RemoteAchievementsAndroidManager.h"
#include "core/Logger.h"
#include "core/Platform.h"
#include "core/SOEnum.h"

namespace quorbel {

namespace {

std::shared_ptr<RemoteAchievementsManager>& held() {
  static std::shared_ptr<RemoteAchievementsManager> manager;
  return manager;
}

std::shared_ptr<RemoteAchievementsManager> ofThisSystem() {
  if (Platform::isIOS()) return make<RemoteAchievemenstIOSManager>();
  if (Platform::isAndroid()) return make<RemoteAchievementsAndroidManager>();
  return make<RemoteAchievementsManager>();
}

}  // namespace

RemoteAchievementsManager& RemoteAchievementsManager::getInstance() {
  if (!held()) held() = ofThisSystem();
  return *held();
}

void RemoteAchievementsManager::forget() { held() = nullptr; }

RemoteAchievementsManager::RemoteAchievementsManager() : store_(SOEnum::REMOTE_ACHIEVEMENTS_MANAGER_SO_NAME) {
  countSigninSkeep_ =
      int(std::clamp<std::int64_t>(store_.load()["countSigninSkeep"].integer(), 0, ALLOWANCE));
}

void RemoteAchievementsManager::signIn(Callback<int> callback) {
  signInCallback_ = std::move(callback);
  runSignInCallback(COMPLETE);
}

void RemoteAchievementsManager::runSignInCallback(int status) {
  if (status != CANCELLED)
    countSigninSkeep_ = 0;
  else
    countSigninSkeep_ = countSigninSkeep_ > 0 ? countSigninSkeep_ - 1 : ALLOWANCE;
  isSigningIn_ = false;
  store_.save(Value::Map{{"countSigninSkeep", countSigninSkeep_}});
  std::exchange(signInCallback_, nullptr)(status);
}

void RemoteAchievementsManager::hear(const char* event, Callback<const Report&> handler) {
  const auto onEvent = [handler](const Event& raised) { handler(reportOf<Report>(raised)); };
  service().addEventListener(event, {this, onEvent});
}

void RemoteAchievementsManager::tell(const Report& report) {
  RemoteAchievements known;
  for (const auto& item : report.items) {
    const bool isComplete = item.isComplete || item.points >= 100;
    known.push_back({item.id, isComplete ? 1 : item.points / 100, isComplete});
  }
  sendNotification(RemoteAchievementsUpdateNote(std::move(known)));
}

void RemoteAchievementsManager::log(const std::string& what, const std::string& text) {
  Logger::logToFile("[GoogleService]", what, text);
}

}  // namespace quorbel
