#include "app/links/OpenScreenCommand.h"

#include "core/Config.h"
#include "core/HowToPlayParams.h"
#include "core/Logger.h"
#include "core/MainPopups.h"
#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "core/TextsEnum.h"
#include "device/SocialNetwork.h"
#include "device/contains.h"
#include "notes/LevelNotes.h"
#include "notes/SettingsNotes.h"
#include "notes/ShopNotes.h"
#include "play/Model.h"
#include "profile/SendMailToCommand.h"
#include "profile/avatars/RegistrationScreen3Step.h"
#include "profile/editor/Profile.h"
#include "server/Services.h"
#include "server/login/ServiceFBNote.h"
#include "shop/PurchaseManager.h"
#include "shop/adverts/AdManager.h"
#include "shop/buy/ShopBuyPopup.h"
#include "shop/popup/ShopPopup.h"
#include "social/entry/SelectMultiplayerTypePopup.h"
#include "social/friends/SelectFriendScreen.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/RatePopup.h"

namespace quorbel {

namespace {

constexpr const char *AVATARS = RegistrationScreen3Step::NAME, *BUY = ShopBuyPopup::NAME,
                     *SHOP = ShopPopup::NAME, *NEWS = ShowSettingsNote::NEWS, *RATING = RatePopup::NAME;
constexpr const char* SCREENS[] = {Profile::NAME,      AVATARS,          MainScreens::BADGES,
                                   MainScreens::TITLE, MainScreens::MAP, SelectFriendScreen::NAME};
constexpr const char* POPUPS[] = {MainPopups::HOW_TO_PLAY, BUY, SHOP, RATING,
                                  SelectMultiplayerTypePopup::NAME};
constexpr const char* HOME[] = {MainScreens::TITLE, MainScreens::MAP};
constexpr double REFRESH_DELAY = 1;  // seconds: the loading popup has appeared

template <class... Words>
void trace(const Words&... words) {
  Logger::logToFile("[OpenScreenCommand]", words...);
}

// A link may lead to what this system hasn't got.
bool isOffered(const std::string& name) {
  if (name == SelectFriendScreen::NAME) return SocialNetwork::inst().isSupported();
  if (name == SelectMultiplayerTypePopup::NAME) return Config::hasServer();
  const bool needsStore = name == SHOP || name == BUY || name == RATING;
  return !needsStore || PurchaseManager::instance().isSupported();
}

// Links count the shop's pages differently from the shop.
Params shopData(const Value& data) {
  Params params{ShowPopupNote::FORCE_UPDATE(true)};
  if (!data.has("panel")) return params;
  const int panel = int(data["panel"].integer());
  params.set(ShopPopup::PANEL(panel == 1 ? 2 : panel == 2 ? 1 : panel));
  return params;
}

// The item named, unless the player has it for good.
PurchasePtr soldItem(const Value& data) {
  const auto& shop = PurchaseManager::instance();
  const auto item = shop.getPurchaseByID(data["iapID"].text());
  return item && shop.isOwned(item->bonusType) ? nullptr : item;
}

}  // namespace

OpenScreenCommand& OpenScreenCommand::inst() {
  static const auto command = make<OpenScreenCommand>();
  return *command;
}

bool OpenScreenCommand::knows(const std::string& screen) {
  return contains(SCREENS, screen) || contains(POPUPS, screen) || screen == NEWS;
}

void OpenScreenCommand::build() {
  listen([this](const ShowScreenNote& note) { _currentScreen = note.screenName; });
  listen(&OpenScreenCommand::onActivity);
  listen<AdvertClosedNote>([this] { check(); });
  listen<LoginEndedNote>([this] { check(); });
}

void OpenScreenCommand::onActivity(const AppActivateDeactivateNote& note) {
  _appDeactivated = note.eventType == AppActivateDeactivateNote::DEACTIVATE;
  if (!_appDeactivated) check();
}

bool OpenScreenCommand::canExecute() const {
  return !_currentScreen.empty() && !_appDeactivated && !AdManager::instance().isShowing() &&
         !Services::getInstance().isLoggingIn();
}

// A duel that is paid for may still wait on the map for its advert: it would be lost.
bool OpenScreenCommand::gateIsOpen() const {
  return Tutorial::isComplete() && !Model::instance().playing() && contains(HOME, _currentScreen);
}

void OpenScreenCommand::push(const Value& request) {
  trace("push");
  waiting_ = request;
}

int OpenScreenCommand::check() {
  trace("check", _currentScreen, waiting_.isNull() ? 0 : 1);
  if (waiting_.isNull() || !canExecute()) return NOTHING;
  return execute(std::exchange(waiting_, {}));
}

int OpenScreenCommand::execute(const Value& request) {
  trace("execute");
  if (!request.has("openscreen") && !request.has("command")) return NOTHING;  // nor does it end a wait
  if (!canExecute()) {
    push(request);
    return NOTHING;
  }
  if (request.has("openscreen")) return screenHandler(request["openscreen"]);
  if (request.has("command")) return commandHandler(request["command"]);
  return NOTHING;
}

int OpenScreenCommand::commandHandler(const Value& request) {
  trace("commandHandler");
  if (request["name"].text() != "Feedback") return NOTHING;
  runCommand<SendMailToCommand>();
  return DONE;
}

int OpenScreenCommand::screenHandler(const Value& request) {
  const std::string name = request["name"].text();
  const Value& data = request["data"];
  if (!gateIsOpen() || !isOffered(name)) return NOTHING;
  if (contains(SCREENS, name)) {
    if (name != MainScreens::BADGES && !Model::player()->hasData()) return NOTHING;
    sendNotification(HidePopupNote(HidePopupNote::ALL));
    if (contains(HOME, name)) sendNotification(ReinitMapNote());
    using Avatars = RegistrationScreen3Step;
    const Params avatars{Avatars::DATA({Avatars::NEED_SAVE(true)})};
    sendNotification(ShowScreenNote(name, name == AVATARS ? avatars : Params{}));
    return DONE;
  }
  if (contains(POPUPS, name)) {
    const std::string rated = SOEnum::RATE_SO_NAME;
    if (name == RATING && SORepository(rated).load()[rated].boolean()) return NOTHING;
    sendNotification(
        HidePopupNote(HidePopupNote::ALL, name == BUY ? Params{} : Params{HidePopupNote::EXCEPT(name)}));
    sendNotification(ShowSettingsNote::closed());
    if (name != BUY) return showPopup(name, data);
    refreshShopFirst(data);
    return DONE;
  }
  if (name == NEWS) {
    sendNotification(HidePopupNote(HidePopupNote::ALL));
    Params news{ShowSettingsNote::PAGE(NEWS)};
    if (data.has("panel")) news.set(ShowSettingsNote::PANEL(int(data["panel"].integer())));
    sendNotification(ShowSettingsNote(news));
    return DONE;
  }
  return NOTHING;
}

int OpenScreenCommand::showPopup(const std::string& name, const Value& data) {
  Params params;
  if (name == MainPopups::HOW_TO_PLAY && data.has("page"))
    params.set(HowToPlayParams::PAGE(int(data["page"].integer())));
  if (name == SHOP) params = shopData(data);
  if (name == BUY) {
    const auto item = soldItem(data);
    if (!item) {
      trace("screenHandler error ", data.json());
      return REFUSED;
    }
    params = {ShopBuyPopup::PURCHASE(item), ShowPopupNote::FORCE_UPDATE(true)};
  }
  sendNotification(ShowPopupNote(name, params));
  return DONE;
}

// The item is looked up in the catalogue as it is now.
void OpenScreenCommand::refreshShopFirst(const Value& data) {
  sendNotification(FastLoadingPopup::note(TextsEnum::CHARGEMENT));
  const auto show = [this, data] {
    sendNotification(HidePopupNote(FastLoadingPopup::NAME));
    showPopup(BUY, data);
  };
  const auto refresh = [refreshed = Callback<bool>{this, show}] {
    PurchaseManager::instance().updateshop(refreshed);
  };
  Stage::current()->clock()->delayCall({this, refresh}, REFRESH_DELAY);
}

}  // namespace quorbel
