/*
 * Brings the tutorial phase of this device together with the one in the server's copy. sync()
 * notes a later remote phase in step_, but phase() follows only when adopt() runs: from
 * checkCurrentScreen() on the map or title, or from checkNextScreen() when a result screen gives
 * way to the map. setForceProgress() doesn't wait for a screen and may also lower the phase, and
 * beginAnew() uses it after a change of player. The listener set up in build() keeps screen_, on
 * which the waiting depends.
 */
#include "tutorial/TutorialSync.h"

#include <algorithm>
#include <cmath>

#include "core/Logger.h"
#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "device/contains.h"
#include "notes/EnergyNotes.h"
#include "notes/LevelNotes.h"
#include "notes/ShopNotes.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

namespace {

constexpr const char* RESULTS[] = {MainScreens::QUESTION_WON,  MainScreens::TOLD_QUESTION_WON,
                                   MainScreens::QUESTION_LOST, MainScreens::TOLD_QUESTION_LOST,
                                   MainScreens::DUEL_WON,      MainScreens::TOLD_DUEL_WON,
                                   MainScreens::DUEL_LOST,     MainScreens::TOLD_DUEL_LOST};
constexpr double MAP_HAS_GONE = 0.6;  // seconds

// Returns nothing if the copy doesn't hold a valid phase.
std::optional<int> phaseOf(const Value& copy) {
  const Value& phase = copy["p"];
  // NaN would pass through std::clamp unchanged, and converting it to int is undefined, so it is
  // refused here.
  if (!phase.isNumber() || !std::isfinite(phase.number())) return std::nullopt;
  // Clamped while still a double, because a number too large for int must not be converted: 40
  // gives 27, and -3 gives 0.
  return int(std::clamp(phase.number(), 0.0, double(TutorialStep::COUNT_PHASES)));
}

}  // namespace

void TutorialSync::build() {
  listen([this](const ShowScreenNote& note) { screen_ = note.screenName; });
}

Value TutorialSync::getUploadObject() const {
  // A remote phase may still be waiting to be adopted. Sending the later of the two keeps an
  // upload from setting the server back meanwhile.
  const int phase = std::max(step_.phase(), step_.remotePhase());
  return Value::Map{{"p", phase}, {"s", phase >= TutorialStep::COUNT_PHASES ? 1 : 0}};
}

bool TutorialSync::sync(const Value& remote, bool emptyProgress) {
  const bool isMissing = !remote.isMap();
  // No record at all counts as phase 0 or 27, depending on emptyProgress. A record without a valid
  // phase gives nullopt, which is compared as 0 and makes the server get this device's phase.
  const auto known =
      isMissing ? std::optional(emptyProgress ? 0 : TutorialStep::COUNT_PHASES) : phaseOf(remote);
  const int phase = known.value_or(0);
  Logger::log("[TutorialSync]", "local", step_.phase(), "remote", phase);
  if (phase > step_.phase()) {
    // Must come before the check, which compares remotePhase() with phase().
    step_.remotePhase(phase);
    checkCurrentScreen(screen_);
  }
  return phase < step_.phase() || !known || (isMissing && !emptyProgress);
}

void TutorialSync::adopt() {
  step_.phase(step_.remotePhase());
  Tutorial::conditions().updateConditions();
}

void TutorialSync::checkCurrentScreen(const std::string& name) {
  if (name != MainScreens::MAP && name != MainScreens::TITLE) return;
  // The name is copied because screen_, which it may refer to, can change before the delayed call.
  // The phases are compared again for the same reason.
  const auto check = [this, name] {
    if (step_.remotePhase() <= step_.phase()) return;
    adopt();
    if (name != MainScreens::TITLE) {
      sendNotification(ShowScreenNote(MainScreens::TITLE));
      Tutorial::instance().hidePopup();  // what she points at has gone
    }
    if (!step_.isComplete()) return;
    Stage::current()->clock()->delayCall({this, [this] { sendNotification(ReinitMapNote()); }}, MAP_HAS_GONE);
    Tutorial::instance().completeTutorial(true);
  };
  Stage::current()->clock()->delayCall({this, check}, 0);
}

std::optional<std::string> TutorialSync::checkNextScreen(const std::string& current,
                                                         const std::string& requested) {
  const bool leavesGame = contains(RESULTS, current);
  if (!leavesGame || requested != MainScreens::MAP || step_.remotePhase() <= step_.phase())
    return std::nullopt;
  adopt();
  // An unfinished tutorial replaces the map with the title. A finished one lets the map come as
  // requested.
  if (!step_.isComplete()) return MainScreens::TITLE;
  Tutorial::instance().completeTutorial(true);
  sendNotification(SyncStatusNote(SyncStatusNote::STATUS_HAVE_NEW_RESULT));
  return std::nullopt;
}

void TutorialSync::setForceProgress(const Value& remote) {
  const auto phase = phaseOf(remote);
  if (!phase) return;
  auto& tutorial = Tutorial::instance();
  auto& conditions = Tutorial::conditions();
  step_.force(*phase);
  tutorial.clearRepositories();
  // Read after force(), so that it reflects the new phase; the panel's visibility below likewise
  // needs updateConditions() first.
  conditions.inProgress = !step_.isComplete();
  conditions.updateConditions();
  if (conditions.isEnergyPanelVisible) return;
  sendNotification(EnergyPanelShowHideNote(EnergyPanelShowHideNote::S_HIDE));
  sendNotification(TimedPromoViewNote(TimedPromoViewNote::ACTION_HIDE, {TimedPromoViewNote::FORCE(true)}));
}

// The record is already that of the new player, if he has one. Without one he needs no lessons if the player
// before him had completed the tutorial. Otherwise he begins with the first: later ones are about champions
// and tokens that he hasn't won. Whoever still has lessons to come begins at the title.
void TutorialSync::beginAnew() {
  // Both facts are taken first: load() replaces the phase in step_, and force() would save a
  // record that makes the player look known.
  const bool wasComplete = step_.isComplete();
  const bool isKnown = Tutorial::instance().loadFrom(TutorialStep::KEY).has("phase");
  step_.load();
  if (wasComplete && !isKnown) step_.force(TutorialStep::COUNT_PHASES);
  if (wasComplete && step_.isComplete()) return;
  setForceProgress(Value::Map{{"p", step_.phase()}});
  if (!step_.isComplete() && screen_ == MainScreens::MAP)
    sendNotification(ShowScreenNote(MainScreens::TITLE));
}

}  // namespace quorbel
