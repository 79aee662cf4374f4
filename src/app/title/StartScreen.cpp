#include "app/title/StartScreen.h"

#include <algorithm>

#include "achievements/RemoteAchievementsManager.h"
#include "app/links/OpenScreenCommand.h"
#include "app/title/LaunchGameCommand.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/TextureSettings.h"
#include "device/contains.h"
#include "profile/editor/Profile.h"
#include "server/CheckNewVersion.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "server/login/ServiceFBNote.h"
#include "shop/promo/GetCrossPromoCommand.h"
#include "social/MultiplayerManager.h"
#include "social/connect/FBLogoutPopup.h"
#include "social/connect/FacebookConnectPopup.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastSuccessPopup.h"

namespace quorbel {

namespace {

constexpr const char* TITLE = "logo";
constexpr double ABOVE_STAGE = 37;    // of the title, in points
constexpr double BELOW_STAGE = 0.15;  // of the play button's height

// Shrinks an object that is larger than there is room for.
void limit(DisplayObject& object, double width, double height) {
  const double fit = std::min(width / object.width(), height / object.height());
  if (fit < 1) object.scale(object.scale() * fit);
}

}  // namespace

void StartScreen::initializeContent() {
  if (Game::assets().getTexture(TITLE)) return init();
  const auto onLoaded = [this](double done) {
    if (done >= 1) init();
  };
  Game::loadTextures({this, onLoaded}, {TITLE});
}

void StartScreen::init() {
  _built = true;
  _logo = make<BaseButton>();
  _logo->addChild(picture("title_cables"));
  _logo->addChild(picture(TITLE));
  _logo->name("title");
  play_ = make<BaseButton>(true);
  auto chair = picture("chear");
  label_ = picture("label_jouer", 0.9 * Dimension::scale());
  limit(*chair, Dimension::stageWidth(), Dimension::stageHeight() / 3.0);
  label_->place((chair->width() - label_->width()) / 2, (chair->height() - label_->height()) / 2);
  play_->addChild(chair);
  play_->addChild(label_);
  play_->name("Jouer");
  play_->addEventListener(BaseButton::CLICK, {this, &StartScreen::play});

  player_ = make<PlayerOrLogin>();
  player_->clock(clock());
  player_->addEventListener(PlayerOrLogin::LOGIN, {this, &StartScreen::login});
  player_->addEventListener(PlayerOrLogin::PROFILE,
                            {this, [this] { sendNotification(ShowScreenNote(Profile::NAME)); }});
  cast_ = make<TitleCast>();
  player_->addEventListener(PlayerOrLogin::PLAYER, {this, [this] { cast_->makeRoom(player_->nameplate()); }});
  asset()->addChildren(cast_, player_, _logo);  // the ropes of the prize end behind the title
  stage_ = make<TitleStage>(*asset(), play_);
  layout();

  _logoEasterEgg = make<LogoEasterEgg>(_logo);
  listen(&StartScreen::onServiceNote);
  listen(&StartScreen::onPopupGone);
  // Notes of a login that went before are not sent again.
  if (_instCount > 0 || _needApearAfterInit) {
    const auto& services = Services::getInstance();
    player_->loggedIn(services.isFBInit() && services.isBackendInit());
  }
  if (_needApearAfterInit) appear();
}

void StartScreen::layout() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  limit(*_logo, width * 0.96, height * 0.49);
  _logo->place((width - _logo->width()) / 2, -ABOVE_STAGE);
  play_->place((width - play_->width()) / 2, height - play_->height() * (1 - BELOW_STAGE));
  player_->layout(_logo->y() + _logo->height(), play_->y());
  cast_->layout(player_->button(), play_->y());
  stage_->keepClear(label_->bounds(asset().get()).bottom());
}

void StartScreen::appear() {
  if (!_built) {
    _needApearAfterInit = true;
    return;
  }
  player_->refresh();
  player_->locked(true);
  BaseScreen::appear();
  const auto bring = std::exchange(bringTitle, {});
  _logo->visible(!bring);
  bring({_logo->x(), _logo->y(), _logo->width(), _logo->height()});
}

void StartScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  pictures().take(TextureSettings::mapNames(), nullptr);  // so that the map needn't wait for them
  _logo->visible(true);
  stage_->welcome(*clock());
  cast_->welcome(clock());
  _logoEasterEgg->refresh();
  sendScreenTag();
  if (_instCount == 0) {
    firstAppearance();
  } else {
    askForPromotion();
    unlockLogin();
  }
  _instCount = std::max(_instCount, 1);
}

void StartScreen::firstAppearance() {
  player_->waiting(true);
  listen(&StartScreen::onActivity);
  RemoteAchievementsManager::getInstance().signIn(
      {this, [this](int status) {
         Logger::logToFile("[StartScreen] onSignInComplete", status);
         unlockLogin();
         CheckNewVersion::inst().check({this, &StartScreen::afterVersionCheck});
       }});
}

void StartScreen::afterVersionCheck() {
  if (OpenScreenCommand::inst().check() != OpenScreenCommand::NOTHING) return;
  if (MultiplayerManager::getInstance().checkNotification() == 0) askForPromotion();
}

void StartScreen::askForPromotion() {
  const auto onAnswer = [this](TexturePtr texture, const std::string& link) {
    if (!texture || !_built || promo_) return;
    promo_ = make<PromoLogo>(texture, link);
    asset()->addChild(promo_->asset());
  };
  runCommand<GetCrossPromoCommand>(GetCrossPromoCommand::Answer{this, onAnswer});
}

void StartScreen::onActivity(const AppActivateDeactivateNote& note) {
  if (note.eventType == AppActivateDeactivateNote::ACTIVATE) unlockLogin();
}

void StartScreen::unlockLogin() {
  if (!_built) return;  // the player went on before the answer came
  player_->locked(false);
  player_->waiting(false);
}

void StartScreen::hide() {
  stopListening(&StartScreen::onActivity);
  if (stage_) stage_->stand(false);
  BaseScreen::hide();
}

void StartScreen::sendScreenTag() {
  if (!Tutorial::isComplete()) return;
  StatisticManager::instance().sendTag(Services::getInstance().isFBInit()
                                           ? "Accueil::Accueil_appli_connecte"
                                           : "Accueil::Accueil_appli_deconnecte");
}

void StartScreen::onPopupGone(const UpdateCurrentScreenTagNote& note) {
  // The login's own popups: it sends the tag once it has ended.
  static const char* const OF_LOGIN[] = {FacebookConnectPopup::NAME, FBLogoutPopup::NAME,
                                         FastSuccessPopup::NAME, FastLoadingPopup::NAME};
  if (asset()->stage() && !contains(OF_LOGIN, note.popupName)) sendScreenTag();
}

void StartScreen::onServiceNote(const ServiceFBNote& note) {
  if (std::exchange(_needToSendStatisticTag, false)) sendScreenTag();
  player_->loggedIn(note.inited);
  _logoEasterEgg->refresh();
}

void StartScreen::login() {
  _needToSendStatisticTag = true;
  Services::getInstance().loginToFB();
}

void StartScreen::play() {
  const int count = _instCount;
  _instCount = 2;
  runCommand<LaunchGameCommand>(count);
  if (Tutorial::inProgress()) clearStage();
}

// The first questions take a moment to come, and nothing announces them. If another screen comes at once,
// nobody sees this.
void StartScreen::clearStage() {
  asset()->touchable(false);  // nothing else can be begun any more
  clock()->tween(player_.get(), 0.25)->alpha(0);
  clock()->tween(_logo.get(), 0.4, "easeIn")->delay(0.25).y(-_logo->height() - ABOVE_STAGE);
  cast_->leave(0.2);
  stage_->leave(*clock(), 0.6);  // the armchair last, just before the logo comes back
}

void StartScreen::remove(bool waitUntilHideAway, bool disposeTitleTexture) {
  _needDisposeLogoTexture = disposeTitleTexture;
  if (!waitUntilHideAway || !asset()->stage()) return release();
  asset()->addEventListener(DisplayObject::REMOVED_FROM_STAGE, {this, &StartScreen::release});
}

void StartScreen::release() {
  if (!std::exchange(_built, false)) return;
  stopListening(&StartScreen::onServiceNote);
  stopListening(&StartScreen::onPopupGone);
  if (promo_) promo_->destroy();
  if (_needDisposeLogoTexture) Game::unloadTextures({TITLE});
  asset()->removeEventListeners(DisplayObject::REMOVED_FROM_STAGE);
  asset()->removeFromParent();
  asset()->removeChildren(true);
  _logoEasterEgg = nullptr;
  _logo = play_ = nullptr;
  label_ = nullptr;
  stage_ = nullptr;
  player_ = nullptr;
  cast_ = nullptr;
}

}  // namespace quorbel
