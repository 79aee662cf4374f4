// The half of a badge that faces the phone's game service.
#include <algorithm>
#include <cmath>

#include "achievements/Achievement.h"
#include "achievements/RemoteAchievementsManager.h"
#include "core/Platform.h"

namespace quorbel {

std::size_t Achievement::targetNamed(const std::string& serviceID) const {
  const auto& targets = definition_.targets;
  return std::size_t(std::ranges::find(targets, serviceID, &AchievementTarget::serviceID) - targets.begin());
}

bool Achievement::update(const RemoteAchievements& known) {
  bool obtained = false;
  double furthest = 0;
  for (auto& step : steps_) step.sent = 0;  // what it hasn't got by now is lost
  for (const auto& item : known) {
    const std::size_t i = targetNamed(item.id);
    if (i == count()) continue;
    steps_[i].known = definition_.reportOnComplete ? double(item.isComplete) : item.percent;
    obtained |= item.isComplete && !isObtained(i);
    if (item.isComplete) steps_[i].status = STATUS_COMPLETE;
    furthest = std::max(furthest, std::round(threshold(i) * item.percent));
  }
  if (definition_.reportOnComplete || _value >= furthest) return obtained;
  _value = furthest;
  for (std::size_t i = 0; i < count(); ++i)
    if (isReached(i)) steps_[i].status = STATUS_COMPLETE;
  return obtained;
}

void Achievement::reportProgress() {
  for (std::size_t i = 0; i < count(); ++i) {
    const double percent = isObtained(i) ? 1 : std::min(getPercent(i), 1.0);
    if (!definition_.reportOnComplete || isObtained(i)) updateRemoteValue(i, percent);
    if (!definition_.reportOnComplete && percent < 1) return;  // those behind the next one have time
  }
}

// iOS takes the way so far, the other service what was added to it: that must not be told twice. Nearly there
// is not there: the service would call it complete.
void Achievement::updateRemoteValue(std::size_t target, double newPercent) {
  if (!uploadedFromService) return;
  Step& step = steps_[target];
  const double known = Platform::isIOS() ? 0 : std::max(step.known, step.sent);
  const double told = newPercent < 1 ? std::min(newPercent, 0.99) : 1;
  const int points = int(std::floor((told - known) * 100 + 0.5));
  if (newPercent <= step.known || points <= 0) return;
  const bool isSent = RemoteAchievementsManager::getInstance().reportAchievement(
      definition_.targets[target].serviceID, points, !definition_.reportOnComplete);
  if (isSent) step.sent = known + points / 100.0;
}

// With one complete target confirmed, a badge that reports no others counts as known.
void Achievement::onReported(const std::string& serviceID, bool isAccepted) {
  Step& step = steps_.at(targetNamed(serviceID));
  if (isAccepted) step.known = std::max(step.known, step.sent);
  step.sent = 0;
  if (!isAccepted || !definition_.reportOnComplete) return;
  for (auto& other : steps_) other.known = other.status;
}

}  // namespace quorbel
