/*
 * Builds the start screen once the title's texture is there, and then switches between login
 * button and avatar as the services report. An appear() that comes too early is remembered and
 * made up for at the end of init(). After the slide, the first showing goes through sign-in and
 * version check before it asks for a promotion, while later ones ask at once. _instCount tells
 * these cases apart: 0 before the first showing, 1 after it, 2 once play was pressed. release()
 * undoes what init() set up.
 */
#include "app/StartScreen.h"

#include <algorithm>
#include <cmath>

#include "achievements/RemoteAchievementsManager.h"
#include "app/Awaited.h"
#include "app/LaunchGameCommand.h"
#include "app/OpenScreenCommand.h"
#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/Game.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/Platform.h"
#include "core/SOEnum.h"
#include "core/TextUtils.h"
#include "play/Model.h"
#include "server/CheckNewVersion.h"
#include "server/ServiceFBNote.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "shop/GetCrossPromoCommand.h"
#include "shop/PurchaseManager.h"
#include "social/MultiplayerManager.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"
#include "ui/BottomPopup.h"

namespace quorbel {

namespace {

constexpr const char* TITLE = "logo";
constexpr double ABOVE_STAGE = 37;                   // of the title, in points
constexpr double BELOW_STAGE = 0.15;                 // of the play button's height
constexpr double FADE = 0.5;                         // seconds
constexpr int TAPS = 10, WITHIN = 10000, GIFT = 10;  // ms, credits

void fade(const std::shared_ptr<AnimationClock>& clock, DisplayObject& object, double to,
          Callback<> done = {}) {
  auto tween = make<Tween>(&object, FADE);
  tween->alpha(to);
  tween->onComplete = std::move(done);
  clock->add(tween);
}

// Shrinks an object that is higher than the stage has room for.
void limitHeight(DisplayObject& object, double most) {
  // Multiplies the present scale, so the proportions stay: at scale 0.9, a height of 500 with room
  // for 400 gives 0.72.
  if (object.height() > most) object.scale(object.scale() * most / object.height());
}

}  // namespace

void StartScreen::initializeContent() {
  if (Game::assets().getTexture(TITLE)) return init();
  Game::loadTextures({this,
                      [this](double done) {
                        // The loader reports progress, and building must wait until it reaches 1.
                        if (done >= 1) init();
                      }},
                     {TITLE});
}

void StartScreen::init() {
  // Set first, because appear() at the end of init() would otherwise put itself off again.
  _built = true;
  _logo = make<BaseButton>();
  _logo->addChild(picture(TITLE));
  _logo->name("title");
  _play = make<BaseButton>(true);
  auto chair = picture("chear"), label = picture("label_jouer", 0.9 * Dimension::scale());
  // The chair gets its final size before the label is centred on it.
  limitHeight(*chair, Dimension::stageHeight() / 3.0);
  label->place((chair->width() - label->width()) / 2, (chair->height() - label->height()) / 2);
  _play->addChild(chair);
  _play->addChild(label);
  _play->name("Jouer");
  _play->addEventListener(BaseButton::CLICK, {this, &StartScreen::play});

  const double s = Platform::isIOS() ? 1 : Dimension::relativeScale();
  _fbButton = make<FBButton>();
  _fbButton->width(std::floor(396 * s));
  // The square root lets the height change less than the width: at s = 2.25 the button is 891 by
  // 138.
  _fbButton->height(std::floor(92 * std::sqrt(s)));
  // Button, avatar and nickname all start hidden; showLogin() decides which of them are seen.
  _fbButton->visible(false);
  _fbButton->addEventListener(BaseButton::CLICK, {this, &StartScreen::login});
  _avatar = make<BaseButton>(true);
  _avatar->addChild(Awaited::avatarIcon());
  _avatar->visible(false);
  _avatar->addEventListener(BaseButton::CLICK,
                            {this, [this] { sendNotification(ShowScreenNote("Profile")); }});
  _nickname =
      make<TextField>(Dimension::stageWidth(), 60, "", FontsEnum::DINAlternate_Bold, 40 * s, 0xFFFFFF);
  _nickname->visible(false);
  for (const DisplayPtr& part :
       std::initializer_list<DisplayPtr>{_logo, _fbButton, _avatar, _nickname, _play})
    asset()->addChild(part);
  layout();

  const std::string key = SOEnum::LOGO_EASTER_EGG_SO_NAME;
  _logoEasterEgg = make<TapsCounterEasterEgg>(WITHIN, TAPS, Callback<>{this, &StartScreen::onEasterEgg}, key);
  if (!_logoEasterEgg->isComplete()) _logoEasterEgg->init(_logo);
  addListener(ServiceFBNote::NAME, {this, &StartScreen::onServiceNote});
  addListener(UpdateCurrentScreenTagNote::NAME, {this, &StartScreen::onPopupGone});
  // Notes of a login that went before are not sent again.
  if (_instCount > 0 || _needApearAfterInit) {
    const auto& services = Services::getInstance();
    // Both services must be ready for the player to count as logged in here.
    showLogin(services.isFBInit() && services.isBackendInit());
  }
  // Stays last, as appear() uses the nickname and the login button made above.
  if (_needApearAfterInit) appear();
}

void StartScreen::layout() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  limitHeight(*_logo, height * 0.49);
  // A second limit, for the width, which can shrink the title further but never enlarge it.
  _logo->scale(_logo->scale() * std::min(1.0, 0.96 * width / _logo->width()));
  _logo->place((width - _logo->width()) / 2, -ABOVE_STAGE);
  // Leaves 15 percent of the button below the edge: 200 high on a stage of 1136, it starts at 966
  // and ends 30 points under the stage.
  _play->place((width - _play->width()) / 2, height - _play->height() * (1 - BELOW_STAGE));
  _fbButton->place((width - _fbButton->width()) / 2, (height - _fbButton->height()) / 2);
  // Avatar and nickname share the room between title and chair.
  const double top = _logo->y() + _logo->height(), room = _play->y() - top;
  const double size = _avatar->height() + _nickname->boxHeight();
  // The tightest limit wins, less a tenth for air: room 300 for a size of 400 gives 0.9 * 0.75 =
  // 0.675. An avatar without width counts as 1 point wide, which avoids dividing by zero. The
  // sizes are read before the avatar is scaled, so a second call would start from other measures.
  _avatar->scale(0.9 * std::min({1.0, room / size, width / std::max(_avatar->width(), 1.0)}));
  // Measured again, because the avatar has shrunk while the nickname's box has not.
  const double used = _avatar->height() + _nickname->boxHeight();
  _avatar->place((width - _avatar->width()) / 2, top + (room - used) / 2);
  _nickname->y(_avatar->y() + _avatar->height());
}

void StartScreen::appear() {
  if (!_built) {
    _needApearAfterInit = true;
    return;
  }
  showPlayer();
  // The button stays locked during the slide; unlockLogin() frees it afterwards, on the first
  // showing when sign-in has answered.
  _fbButton->enabled(false);
  BaseScreen::appear();
}

void StartScreen::showPlayer() {
  _nickname->text(Model::player()->name());
  TextUtils::restrictTF(*_nickname);
}

void StartScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  _logoEasterEgg->isActive(Tutorial::conditions().canActivateLogoEasterEgg());
  sendScreenTag();
  if (_instCount == 0) {
    firstAppearance();
  } else {
    askForPromotion();
    unlockLogin();
  }
  // Raises 0 to 1 but leaves the 2 that play() may have set.
  _instCount = std::max(_instCount, 1);
}

void StartScreen::firstAppearance() {
  _fbButton->alpha(0.5);
  // Coming back to the app unlocks the login too, so a sign-in that doesn't answer can't keep it
  // locked. hide() takes this listener away again.
  addListener(AppActivateDeactivateNote::NAME, {this, &StartScreen::onActivity});
  RemoteAchievementsManager::getInstance().signIn(
      {this, [this](int status) {
         Logger::logToFile("[StartScreen] onSignInComplete", status);
         unlockLogin();
         CheckNewVersion::inst().check({this, &StartScreen::afterVersionCheck});
       }});
}

void StartScreen::afterVersionCheck() {
  // A screen that is to be opened, or a multiplayer notification, goes before the promotion.
  if (OpenScreenCommand::inst().check() != OpenScreenCommand::NOTHING) return;
  if (MultiplayerManager::getInstance().checkNotification() == 0) askForPromotion();
}

void StartScreen::askForPromotion() {
  const GetCrossPromoCommand::Answer answer{this, [this](TexturePtr texture, const std::string& link) {
                                              // The answer can come late, when the screen has been
                                              // released, and several showings can each have
                                              // asked. One promotion is added at most.
                                              if (!texture || !_built || _promo) return;
                                              _promo = make<PromoLogo>(texture, link);
                                              asset()->addChild(_promo->asset());
                                            }};
  runCommand<GetCrossPromoCommand>(Params{{"callback", answer}});
}

void StartScreen::onActivity(const Notification& note) {
  if (note.as<AppActivateDeactivateNote>().eventType == AppActivateDeactivateNote::ACTIVATE) unlockLogin();
}

void StartScreen::unlockLogin() {
  _fbButton->enabled(true);
  _fbButton->alpha(1);
}

void StartScreen::hide() {
  removeListener(AppActivateDeactivateNote::NAME, {this, &StartScreen::onActivity});
  BaseScreen::hide();
}

void StartScreen::sendScreenTag() {
  if (!Tutorial::isComplete()) return;
  StatisticManager::instance().sendTag(Services::getInstance().isFBInit()
                                           ? "Accueil::Accueil_appli_connecte"
                                           : "Accueil::Accueil_appli_deconnecte");
}

void StartScreen::onPopupGone(const Notification& note) {
  // The login's own popups: it sends the tag once it has ended.
  static const char* const OF_LOGIN[] = {"FacebookConnectPopup", "FBLogoutPopup", "FastSuccessPopup",
                                         "FastLoadingPopup"};
  const auto& popup = note.as<UpdateCurrentScreenTagNote>().popupName;
  if (asset()->stage() && std::find(std::begin(OF_LOGIN), std::end(OF_LOGIN), popup) == std::end(OF_LOGIN))
    sendScreenTag();
}

void StartScreen::onServiceNote(const Notification& note) {
  // The exchange clears the flag, so a login leads to one tag, sent with the first service note
  // that follows it.
  if (std::exchange(_needToSendStatisticTag, false)) sendScreenTag();
  showLogin(note.as<ServiceFBNote>().inited);
  _logoEasterEgg->isActive(Tutorial::conditions().canActivateLogoEasterEgg());
}

void StartScreen::showLogin(bool loggedIn) {
  // Passed as the end of the button's fade, so the two don't overlap. When the avatar is visible
  // already, a repeated note doesn't make it fade in again.
  const Callback<> showAvatar{this, [this] {
                                _fbButton->visible(false);
                                if (_avatar->visible()) return;
                                showPlayer();
                                _nickname->visible(true);
                                _avatar->visible(true);
                                _avatar->alpha(0);
                                fade(clock(), *_avatar, 1);
                              }};
  if (loggedIn) {
    _fbButton->visible() ? fade(clock(), *_fbButton, 0, showAvatar) : showAvatar();
    return;
  }
  _avatar->visible(false);
  _nickname->visible(false);
  // A hidden button fades in from nothing, while a visible one goes on from the alpha it has.
  if (!_fbButton->visible()) _fbButton->alpha(0);
  _fbButton->visible(true);
  // A locked button stops at half, the same look that firstAppearance() gives it.
  fade(clock(), *_fbButton, _fbButton->enabled() ? 1 : 0.5);
}

void StartScreen::login() {
  // Set before the call, in case the service note comes before it returns.
  _needToSendStatisticTag = true;
  Services::getInstance().loginToFB();
}

void StartScreen::play() {
  // The command gets the count from before this press: 1 on the first play after the slide, 2 from
  // then on.
  const int count = _instCount;
  _instCount = 2;
  runCommand<LaunchGameCommand>(Params{{"launchCount", count}});
}

void StartScreen::onEasterEgg() {
  _logoEasterEgg->dispose();
  // The text spells out the ten credits itself, so a change of GIFT must be made here as well.
  sendNotification(ShowPopupNote(
      BottomPopup::NAME, {{"text", std::string("Secret découvert ! Vous gagnez 10 Crédits Question !")},
                          {"coolDown", 2},
                          {"delay", 2100}}));
  PurchaseManager::instance().addLocal(PurchaseVO::getFromObject(
      Value::Map{{"group", BonusEnum::BGcredits}, {"bonusType", BonusEnum::BTcredits}, {"count", GIFT}}));
}

void StartScreen::remove(bool waitUntilHideAway, bool disposeTitleTexture) {
  // Kept in a member, since release() may run much later, from the event below.
  _needDisposeLogoTexture = disposeTitleTexture;
  // A display that isn't on the stage would never send the event, so there is nothing to wait for.
  if (!waitUntilHideAway || !asset()->stage()) return release();
  // The stage keeps the display until it has left; the screen lives as long.
  asset()->addEventListener(DisplayObject::REMOVED_FROM_STAGE,
                            {this, [this, kept = sharedOf(this)] { release(); }});
}

void StartScreen::release() {
  // The first call after building does the work and later ones return here, so remove() may be
  // called twice.
  if (!std::exchange(_built, false)) return;
  removeListener(ServiceFBNote::NAME, {this, &StartScreen::onServiceNote});
  removeListener(UpdateCurrentScreenTagNote::NAME, {this, &StartScreen::onPopupGone});
  _logoEasterEgg->dispose();
  if (_promo) _promo->destroy();
  if (_needDisposeLogoTexture) Game::unloadTextures({TITLE});
  // Taken off before the display is, or leaving the stage would call release() again. The listener
  // also held the screen alive, and that hold ends with it.
  asset()->removeEventListeners(DisplayObject::REMOVED_FROM_STAGE);
  asset()->removeFromParent(true);
}

}  // namespace quorbel
