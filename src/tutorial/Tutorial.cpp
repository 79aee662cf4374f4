#include "tutorial/Tutorial.h"

#include <algorithm>

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "device/Log.h"
#include "notes/EnergyNotes.h"
#include "notes/NewsNotes.h"
#include "notes/SettingsNotes.h"
#include "notes/ShopNotes.h"
#include "notes/TutorialNotes.h"
#include "server/FBStatisticManager.h"
#include "server/Services.h"
#include "server/login/ServiceFBNote.h"
#include "shop/wallet/EnergyManager.h"
#include "tutorial/PhaseRules.h"
#include "tutorial/TutorialLinks.h"
#include "tutorial/overlay/FTUEPopup.h"
#include "ui/popups/FastSuccessPopup.h"

namespace quorbel {

namespace {
constexpr const char* TEXTS = "ftuetexts.xml";
}

Tutorial& Tutorial::instance() {
  static const auto tutorial = make<Tutorial>();
  return *tutorial;
}

void Tutorial::build() { sync_ = make<TutorialSync>(step_); }

// ---- the way to the first phase

void Tutorial::init(const std::shared_ptr<UserInfo>& player) {
  player_ = player;
  parser_ = make<TutorialParser>(TEXTS);
  parser_->addEventListener(TutorialParser::COMPLETE, {this, &Tutorial::onTexts});
  parser_->load();
}

void Tutorial::onTexts() {
  texts_ = TutorialTexts(parser_->strings());
  parser_ = nullptr;
  load();
  listen([this](const ServiceFBNote& note) {
    if (note.inited) conditions_.hasUserData(true);
  });
  inited_ = true;
  dispatchEventWith(SUBTYPE_COMPLETE);
}

void Tutorial::load() {
  step_.load();
  if (step_.phase() == TutorialStep::COUNT_PHASES - 1) completeTutorial();  // only the farewell was missing
  conditions_.inProgress = !step_.isComplete();
  conditions_.updateConditions();
  conditions_.hasUserData(player_ && player_->hasData());
}

void Tutorial::begin(int phase) {
  step_.begin(phase);
  inited_ = true;
  conditions_.inProgress = !step_.isComplete();
  conditions_.updateConditions();
}

void Tutorial::nextPhase() {
  const int next = step_.nextPhase();
  logLine(next < 0 ? "has not new phase " + std::to_string(phase()) : "next ok");
}

void Tutorial::completeTutorial(bool skip) {
  nextPhase();
  conditions_.inProgress = false;
  if (!skip) sendNotification(AddLocalNewsNote(AddLocalNewsNote::NOVELTY, 0));
  sendNotification(TutorialCompleteNote(skip));
  if (!skip) FBStatisticManager::getIntstance().sendTutorialCompleted();
}

void Tutorial::skip() {
  step_.begin(TutorialStep::COUNT_PHASES);
  completeTutorial(true);
  sendNotification(ChangeEnergyNote(EnergyManager::instance().currentFullEnergy()));
}

void Tutorial::resetToPhase(int phase) {
  step_.force(phase);
  conditions_.inProgress = !step_.isComplete();
  TutorialLinks::inst().resetProgress(TutorialReset::progressIn(phase));
  Services::getInstance().logout();
  reset_.forget(phase);
  sendNotification(ShowPopupNote(FastSuccessPopup::NAME,
                                 {FastPopup::TEXT("Relancez l'application. " + std::to_string(phase))}));
}

// ---- games

void Tutorial::countResultHandler(int gameType, bool won, int index) {
  if (!isComplete() && PhaseRules::endsPhase(phase(), gameType, won, index)) nextPhase();
}

std::string Tutorial::getNextScreenForDefi(bool won) const { return PhaseRules::duelScreen(phase(), won); }

int Tutorial::getChampionScore(int drawn) const {
  return PhaseRules::championScore(phase(), player_ ? player_->score() : 0, drawn);
}

// ---- the guide

void Tutorial::showPopup(const std::vector<GuideStep>& steps, std::optional<double> edge) {
  std::string shown = "show";
  for (const auto& step : steps) shown += " " + step.id;
  logLine(shown);
  if (waitToUserAction_) {
    // Two moments of a screen may follow so closely that both want the same.
    if (std::ranges::equal(steps, shown_, &GuideStep::looksLike)) return;
    const auto later = [=, this] { showPopup(steps, edge); };
    return pushCallback(this, later, shown);
  }
  waitToUserAction_ = true;
  shown_ = steps;
  sendNotification(ShowPopupNote(FTUEPopup::NAME, {FTUEPopup::STEPS(steps), FTUEPopup::EDGE(edge)}));
  sendNotification(LockSettingsNote(true));
}

void Tutorial::hidePopup() { sendNotification(HidePopupNote(FTUEPopup::NAME)); }

void Tutorial::popupShown() {
  sendNotification(LockSettingsNote(false));
  waitToUserAction_ = false;
  callbacks_->release();
  if (!PhaseRules::startsClock(phase())) return;
  conditions_.timerIsActive = true;
  sendNotification(PauseGameForTokensPurchaseNote(PauseGameForTokensPurchaseNote::RESET));
}

void Tutorial::pushCallback(Object* owner, std::function<void()> call, std::string key) {
  if (!waitToUserAction_) return call();
  if (key.empty()) key = call.target_type().name();
  callbacks_->push({owner, std::move(call)}, key);
}

}  // namespace quorbel
