#include "credits/gift/DailyRewardManager.h"

#include <algorithm>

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
#include "device/Clock.h"
#include "server/ApiEnum.h"
#include "server/Services.h"
#include "shop/PurchaseManager.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/FastLoadingPopup.h"

namespace quorbel {

namespace {

constexpr int PREPARATION = 90;  // frames
constexpr const char *WAITING = "waiting", *NUMBER = "number", *DAYS = "days";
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

// Only the server knows the day: the device's clock may be wrong, or in another country by now.
void DailyRewardManager::lookAgain() {
  if (manager && !manager->reward_->rewards.empty()) {
    manager->isDueAgain_ = true;
    return;
  }
  NEED_CHECK = true;
  if (manager) manager->isKept_ = manager->reward_->status == DailyRewardVO::NEW_DAY;
  const std::string& screen = ViewRegistry::currentScreen;
  // From the title, and in the tutorial, the way to the map asks.
  if (screen.empty() || screen == MainScreens::TITLE || Tutorial::inProgress()) return;
  using Look = CheckDailyRewardCommand;
  runCommand<Look>(screen == MainScreens::MAP ? Look::ACTION_TYPE_SEND_REQUEST_AND_CHECK_POPUP
                                              : Look::ACTION_TYPE_SEND_REQUEST);
}

// The game may have ended before the player had his gift: then its day is on record.
void DailyRewardManager::build() {
  store_.keepCopy();
  const Value stored = store_.load();
  const int waiting = std::min(int(stored[WAITING].integer()), DailyRewardVO::MAX_DAY);
  isKept_ = waiting > 0;
  number_ = stored[NUMBER].integer();
  reward_->day = isKept_ ? waiting : int(stored["day"].integer());
  if (isKept_) reward_->status = DailyRewardVO::NEW_DAY;
}

// Any of several replies may bring the new day, and the server tells of it only once.
bool DailyRewardManager::isAnswered() const {
  return (reward_->status == DailyRewardVO::NEW_DAY && !isKept_) || (requests_ > 0 && replies_ == requests_);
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
  const bool isFailure = !reply.has("status");
  if (!isFailure) take(int(reply["status"].integer()), user);
  if (!isAway_ || (isFailure && reward_->status != DailyRewardVO::NEW_DAY)) checkForPopup();
}

// What the server says after a new day must not take the waiting gift away. One that has waited since an
// earlier day goes to the player without a word, and today's is shown.
void DailyRewardManager::take(int answer, const std::string& user) {
  const bool isNewDay = answer == DailyRewardVO::NEW_DAY || answer == DailyRewardVO::RESET;
  if (std::exchange(isKept_, false) && isNewDay) {
    give(gifts());
  } else if (reward_->status == DailyRewardVO::NEW_DAY) {
    return;
  }
  // Somebody else on this device may have missed a day since: that costs only himself.
  Value days = store_.load()[DAYS];
  if (days.has(user)) reward_->day = int(days[user].integer());
  reward_->answered(answer);
  if (!isNewDay) return;
  number_ = std::max(number_ + 1, Clock::wall());  // never used before, even if this record was lost
  days.set(user, reward_->day);
  store_.save(Value::Map{{WAITING, reward_->day}, {NUMBER, number_}, {DAYS, days}});
}

void DailyRewardManager::checkForShowPopup(Callback<> callback) {
  isAsked_ = true;
  callback_ = std::move(callback);
  listen(&DailyRewardManager::onScreen);
  checkForPopup();
}

void DailyRewardManager::onScreen(const ShowScreenNote& note) {
  isAway_ = note.screenName != MainScreens::MAP;
  if (!isAway_) checkForPopup();
}

void DailyRewardManager::checkForPopup() {
  if (!canShowPopup()) return;
  reward_->status == DailyRewardVO::NEW_DAY ? prepare() : std::exchange(callback_, nullptr)();
}

void DailyRewardManager::prepare() {
  if (!reward_->rewards.empty()) return;  // it is on its way
  // The player waits for something else, and that card must not go with this one.
  if (const auto busy = getElement<BasePopup>(FastLoadingPopup::NAME); busy && busy->asset()->stage())
    return busy->asset()->addEventListener(BasePopup::CLOSE, {this, &DailyRewardManager::onOtherLoaded});
  isKept_ = false;
  reward_->rewards = gifts();
  sendNotification(ShowPopupNote(FastLoadingPopup::NAME,
                                 {{"text", std::string(TextsEnum::CHARGEMENT)}, {"unasked", true}}));
  runCommand<CallOnNextFrameCommand>(Callback<>{this, &DailyRewardManager::grant}, PREPARATION);
}

void DailyRewardManager::onOtherLoaded() {
  if (const auto busy = getElement<BasePopup>(FastLoadingPopup::NAME))
    busy->asset()->removeEventListener(BasePopup::CLOSE, {this, &DailyRewardManager::onOtherLoaded});
  if (!isAway_) checkForPopup();
}

std::vector<PurchasePtr> DailyRewardManager::gifts() const {
  return DailyGifts::ofDay(reward_->day, !Tutorial::conditions().canUseMainDailyRewardsList());
}

// Each thing is noted with what it adds: should the game end in between, the rest follows, and nothing twice.
void DailyRewardManager::give(const std::vector<PurchasePtr>& gifts) {
  trace("day " + std::to_string(reward_->day));
  const std::string name = "day " + std::to_string(number_) + ", ";
  for (std::size_t i = 0; i < gifts.size(); ++i)
    PurchaseManager::instance().addGift(gifts[i], name + std::to_string(i));
  store_.save(Value::Map{{"status", reward_->status}, {"day", reward_->day}, {WAITING, 0}});
}

void DailyRewardManager::grant() {
  if (const auto gauge = getElement<PlayerEnergy>(PlayerEnergy::NAME))
    gauge->await();  // until it is unpacked
  give(reward_->rewards);
  if (const auto busy = getElement<FastLoadingPopup>(FastLoadingPopup::NAME)) wanted_ = busy->wanted();
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  sendNotification(ShowPopupNote(DailyRewardPopup::NAME, {{"vo", reward_}}));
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
