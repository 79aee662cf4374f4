#include "credits/gift/DailyRewardManager.h"

#include <utility>

#include "core/CallOnNextFrameCommand.h"
#include "core/Logger.h"
#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "credits/PlayerEnergy.h"
#include "credits/gift/CheckDailyRewardCommand.h"
#include "credits/gift/DailyGifts.h"
#include "credits/gift/DailyRewardPopup.h"
#include "server/ApiEnum.h"
#include "server/Services.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/FastLoadingPopup.h"

namespace quorbel {

namespace {

constexpr int PREPARATION = 90;  // frames
std::shared_ptr<DailyRewardManager> manager;

void trace(const std::string& step) { Logger::logToFile("[DailyRewardManager]", step); }

}  // namespace

DailyRewardManager& DailyRewardManager::inst() {
  if (!manager) manager = make<DailyRewardManager>();
  return *manager;
}

void DailyRewardManager::clean() {
  const bool isDueAgain = manager && manager->isDueAgain_;
  NEED_CHECK = false;
  manager = nullptr;  // answers that come later find nobody
  if (isDueAgain) lookAgain();
}

// Only the server knows the day: the device's clock may be wrong, or in another country by now. One look
// waits for the other, as each may find a gift.
void DailyRewardManager::lookAgain() {
  if (manager && (manager->gift_ == Gift::ON_SHOW || manager->replies_ < manager->requests_)) {
    manager->isDueAgain_ = true;
    return;
  }
  NEED_CHECK = true;
  if (manager && manager->gift_ == Gift::DUE) manager->gift_ = Gift::KEPT;
  const std::string& screen = ViewRegistry::currentScreen;
  // From the title, and in the tutorial, the way to the map asks.
  if (screen.empty() || screen == MainScreens::TITLE || Tutorial::inProgress()) return;
  using Look = CheckDailyRewardCommand;
  runCommand<Look>(screen == MainScreens::MAP ? Look::ACTION_TYPE_SEND_REQUEST_AND_CHECK_POPUP
                                              : Look::ACTION_TYPE_SEND_REQUEST);
}

// The game may have ended before the player had his gift.
void DailyRewardManager::build() {
  const int owed = record_.owed();
  reward_->day = owed ? owed : record_.given();
  if (!owed) return;
  gift_ = Gift::KEPT;
  reward_->status = DailyRewardVO::NEW_DAY;
}

bool DailyRewardManager::isOnMap() { return ViewRegistry::currentScreen == MainScreens::MAP && !isPlaying(); }

bool DailyRewardManager::isAnswered() const {
  return gift_ >= Gift::DUE || (requests_ > 0 && replies_ == requests_);
}

void DailyRewardManager::sendRequest() {
  trace("sendRequest");
  ++requests_;
  auto& services = Services::getInstance();
  const auto onReply = [this, user = services.userID()](const Value& reply) {
    onRequestComplete(reply, user);
  };
  services.api(ApiEnum::DAILY_REWARD, {}, "GET", {this, onReply});
}

void DailyRewardManager::onRequestComplete(const Value& reply, const std::string& user) {
  trace("reply " + reply.json());
  ++replies_;
  if (reply.has("status")) take(int(reply["status"].integer()), user);
  checkForPopup();
}

// What the server says after a new day must not take the waiting gift away.
void DailyRewardManager::take(int answer, const std::string& user) {
  if (gift_ >= Gift::DUE) return;
  const bool isNewDay = answer == DailyRewardVO::NEW_DAY || answer == DailyRewardVO::RESET;
  if (!isNewDay || !record_.isNewHere(user)) {
    if (gift_ == Gift::KEPT) gift_ = Gift::DUE;
    return;
  }
  if (gift_ == Gift::KEPT) give(gifts());  // without a word: today's is shown
  // Somebody else on this device may have missed a day since: that costs only himself.
  reward_->day = record_.reached(user, reward_->day);
  reward_->answered(answer);
  gift_ = Gift::DUE;
  record_.owe(reward_->day, user);
}

void DailyRewardManager::checkForShowPopup(Callback<> callback) {
  isAsked_ = true;
  callback_ = std::move(callback);
  listen<ShowScreenNote>(&DailyRewardManager::checkForPopup);
  checkForPopup();
}

void DailyRewardManager::checkForPopup() {
  if (!canShowPopup()) return;
  if (gift_ == Gift::NONE) return std::exchange(callback_, nullptr)();
  if (isOnMap()) prepare();
}

void DailyRewardManager::prepare() {
  if (gift_ == Gift::ON_SHOW) return;
  // The player waits for something else, and that card must not go with this one.
  if (const auto busy = getElement<BasePopup>(FastLoadingPopup::NAME); busy && busy->asset()->stage())
    return busy->asset()->addEventListener(BasePopup::CLOSE, {this, &DailyRewardManager::onOtherLoaded});
  gift_ = Gift::ON_SHOW;
  reward_->rewards = gifts();
  sendNotification(ShowPopupNote(FastLoadingPopup::NAME,
                                 {FastPopup::TEXT(TextsEnum::CHARGEMENT), FastLoadingPopup::UNASKED(true)}));
  runCommand<CallOnNextFrameCommand>(Callback<>{this, &DailyRewardManager::grant}, PREPARATION);
}

void DailyRewardManager::onOtherLoaded() {
  if (const auto busy = getElement<BasePopup>(FastLoadingPopup::NAME))
    busy->asset()->removeEventListener(BasePopup::CLOSE, {this, &DailyRewardManager::onOtherLoaded});
  checkForPopup();
}

std::vector<PurchasePtr> DailyRewardManager::gifts() const {
  return DailyGifts::ofDay(reward_->day, !Tutorial::conditions().canUseMainDailyRewardsList());
}

void DailyRewardManager::give(const std::vector<PurchasePtr>& gifts) {
  trace("day " + std::to_string(reward_->day));
  record_.give(reward_->day, gifts);
}

void DailyRewardManager::grant() {
  if (const auto busy = getElement<FastLoadingPopup>(FastLoadingPopup::NAME)) wanted_ = busy->wanted();
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  if (!isOnMap()) {  // a link has led the player away: he gets it when he comes back
    gift_ = Gift::DUE;
    return;
  }
  if (const auto gauge = getElement<PlayerEnergy>(PlayerEnergy::NAME))
    gauge->await();  // until it is unpacked
  give(reward_->rewards);
  sendNotification(ShowPopupNote(DailyRewardPopup::NAME, {DailyRewardPopup::VO(reward_)}));
  if (const auto popup = getElement<DailyRewardPopup>(DailyRewardPopup::NAME))
    popup->asset()->addEventListener(BasePopup::CLOSE, {this, &DailyRewardManager::onPopupClosed});
}

void DailyRewardManager::onPopupClosed() {
  sendNotification(RemoveViewInstanceNote(DailyRewardPopup::NAME, RemoveViewInstanceNote::TYPE_POPUP));
  const auto wanted = wanted_.lock();
  std::exchange(callback_, nullptr)();
  if (wanted && wanted->stage()) wanted->dispatchEvent(BaseButton::CLICK);
}

}  // namespace quorbel
