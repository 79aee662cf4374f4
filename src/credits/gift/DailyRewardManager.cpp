#include "credits/gift/DailyRewardManager.h"

#include "core/CallOnNextFrameCommand.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "credits/gift/DailyGifts.h"
#include "credits/gift/DailyRewardPopup.h"
#include "server/ApiEnum.h"
#include "server/Services.h"
#include "shop/PurchaseManager.h"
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
  NEED_CHECK = false;
  manager = nullptr;  // answers that come later find nobody
}

void DailyRewardManager::build() { reward_->day = int(store_.load()["day"].integer()); }

// Any of several replies may bring the new day, and the server tells of it only once.
bool DailyRewardManager::isAnswered() const {
  return reward_->status == DailyRewardVO::NEW_DAY || (requests_ > 0 && replies_ == requests_);
}

void DailyRewardManager::sendRequest() {
  trace("sendRequest");
  ++requests_;
  Services::getInstance().api(ApiEnum::DAILY_REWARD, {}, "GET",
                              {this, &DailyRewardManager::onRequestComplete});
}

void DailyRewardManager::onRequestComplete(const Value& reply) {
  trace("reply " + reply.json());
  ++replies_;
  // What the server says after a new day must not take the waiting gift away.
  const bool isWaiting = reward_->status == DailyRewardVO::NEW_DAY, isFailure = !reply.has("status");
  if (!isWaiting && !isFailure) reward_->answered(int(reply["status"].integer()));
  if (!isAway_ || (isFailure && !isWaiting)) checkForPopup();
}

void DailyRewardManager::checkForShowPopup(Callback<> callback) {
  isAsked_ = true;
  callback_ = std::move(callback);
  addListener(ShowScreenNote::NAME, {this, &DailyRewardManager::onScreen});
  checkForPopup();
}

void DailyRewardManager::onScreen(const Notification& note) {
  isAway_ = note.as<ShowScreenNote>().screenName != "MapScreen";
  if (!isAway_) checkForPopup();
}

void DailyRewardManager::checkForPopup() {
  if (!canShowPopup()) return;
  reward_->status == DailyRewardVO::NEW_DAY ? prepare() : std::exchange(callback_, nullptr)();
}

void DailyRewardManager::prepare() {
  if (!reward_->rewards.empty()) return;  // it is on its way
  reward_->rewards = DailyGifts::ofDay(reward_->day, !Tutorial::conditions().canUseMainDailyRewardsList());
  sendNotification(ShowPopupNote(FastLoadingPopup::NAME, {{"text", std::string(TextsEnum::CHARGEMENT)}}));
  runCommand<CallOnNextFrameCommand>(
      CallOnNextFrameCommand::Bag{{this, &DailyRewardManager::grant}, PREPARATION});
}

void DailyRewardManager::grant() {
  trace("day " + std::to_string(reward_->day));
  for (const auto& item : reward_->rewards) PurchaseManager::instance().addLocal(item);
  store_.save(Value::Map{{"status", reward_->status}, {"day", reward_->day}});
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  sendNotification(ShowPopupNote(DailyRewardPopup::NAME, {{"vo", reward_}}));
  if (const auto popup = getElement<DailyRewardPopup>(DailyRewardPopup::NAME))
    popup->asset()->addEventListener(BasePopup::CLOSE, {this, &DailyRewardManager::onPopupClosed});
}

void DailyRewardManager::onPopupClosed() {
  sendNotification(RemoveViewInstanceNote(DailyRewardPopup::NAME, RemoveViewInstanceNote::TYPE_POPUP));
  std::exchange(callback_, nullptr)();
}

}  // namespace quorbel
