#include "app/View.h"

#include <algorithm>

#include "app/PanelLayer.h"
#include "app/PromoBadge.h"
#include "app/SplashScreen.h"
#include "app/title/StartScreen.h"
#include "core/BaseScreen.h"
#include "core/Game.h"
#include "core/Logger.h"
#include "core/MapParams.h"
#include "core/SoundEnum.h"
#include "core/SplashParams.h"
#include "core/ToMap.h"
#include "core/ViewRegistry.h"
#include "credits/PlayerEnergy.h"
#include "duels/results/LoseChampionScreen.h"
#include "levels/map/MapScreen.h"
#include "notes/LevelNotes.h"
#include "notes/SettingsNotes.h"
#include "play/question/QuestionGameScreen.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"
#include "ui/Background.h"
#include "ui/popups/BasePopup.h"
#include "ui/popups/FastFailPopup.h"
#include "ui/popups/PopupPile.h"

namespace quorbel {

namespace {

constexpr const char *MAP = MapScreen::NAME, *QUESTION = QuestionGameScreen::NAME,
                     *SPLASH = SplashScreen::NAME;
constexpr double LOST_DUEL_DELAY = 3;  // seconds before the map follows it
constexpr double HINTS_SEEN = 15;      // seconds

// The start of a question has its own sounds.
bool slidesSilently(const std::string& name, const Params& params) {
  return name == QUESTION || (name == SPLASH && params.get(SplashParams::LABEL) == "question");
}

}  // namespace

void View::initializeContent() {
  _background = make<Background>();
  _screensContainer = make<Sprite>();
  promoBadge_ = make<PromoBadge>();
  _HUDView = make<PlayerEnergy>();
  _settings = make<Settings>();
  _settings->registerWithName(Settings::NAME);
  panelLayer_ = make<PanelLayer>();
  panelLayer_->addChild(_settings->asset());
  _popupsContainer = make<Sprite>();
  asset()->addChildren(_background->asset(), _screensContainer, promoBadge_->asset(), _HUDView->asset(),
                       panelLayer_, _popupsContainer);

  listen(&View::onShowScreen);
  listen(&View::onShowPrevScreen);
  listen(&View::onShowPopup);
  listen(&View::onRemovePopup);
  listen(&View::onRemoveView);
  listen<OpenNextLevelNote>(&View::onOpenNextLevel);
  listen([](const LockSettingsNote& note) { lockSettings(note.value); });
  asset()->addFrameListener({this, &View::letRest});
  sendNotification(ShowScreenNote(StartScreen::NAME));
}

// Decorations rest beneath a popup and beside the open settings, which take every touch, and all of them once
// nobody has touched the screen for a while: by then each hint has been seen. The studio's lights move only
// where it is the scene, and there everything stays alive.
void View::letRest() {
  const bool onAir = ViewRegistry::entry(ViewRegistry::currentScreen).backdrop.onAir;
  const bool left = !onAir && Stage::current()->untouched() > HINTS_SEEN;
  const bool beneathPopup = PopupPile::coversStage(*_popupsContainer);
  const bool covered = beneathPopup || PopupPile::coversStage(*_settings->asset());
  if (beneathPopup != veiled_) veil(beneathPopup);
  for (int i = 0; i < asset()->numChildren(); ++i) {
    const auto& layer = asset()->childAt(i);
    layer->rests(left || (covered && layer != _popupsContainer));
  }
  if (!onAir) _background->asset()->rests(true);
}

void View::veil(bool v) {
  veiled_ = v;
  promoBadge_->veil(v);
  if (_currentScreen) _currentScreen->veil(v);
}

void View::lockSettings(bool value) {
  if (const auto settings = getElement<Settings>(Settings::NAME)) settings->lock(value);
}

std::shared_ptr<BaseScreen> View::getScreen(const std::string& name) {
  auto& screen = _screens[name];
  if (!screen) screen = std::dynamic_pointer_cast<BaseScreen>(ViewRegistry::build(name));
  if (!screen) Logger::logToFile("[View]", "no screen named", name);
  return screen;
}

std::shared_ptr<BasePopup> View::getPopup(const std::string& name) {
  auto& popup = _popups[name];
  if (!popup) popup = std::dynamic_pointer_cast<BasePopup>(ViewRegistry::build(name));
  if (!popup) Logger::logToFile("[View]", "no popup named", name);
  return popup;
}

void View::onShowScreen(const ShowScreenNote& note) {
  std::string target = note.screenName;
  Params params = note.params;
  if (Tutorial::inProgress()) {
    if (const auto other = Tutorial::instance().checkNextScreen(ViewRegistry::currentScreen, target)) {
      target = *other;
      params = {};
    }
  }
  if (!slidesSilently(target, params)) Game::fxSound().playFx(SoundEnum::SLIDE);
  const bool shown =
      _currentScreen && ViewRegistry::currentScreen == target && _currentScreen->asset()->stage();
  if (!shown) {
    if (!getScreen(target)) return;
    changeScreen(target, note);
  }
  const auto screen = _currentScreen;  // a parameter may lead on to another screen
  for (const auto& [name, value] : params.all()) {
    if (!screen->setParam(name, value)) Logger::logToFile("[View]", target, "has no", name);
  }
}

void View::changeScreen(const std::string& target, const ShowScreenNote& note) {
  const std::string& current = ViewRegistry::currentScreen;
  if (_currentScreen && note.hidePreviousScreen) _currentScreen->hide();
  if (_currentScreen && note.savePrevScreenToStack && current != target) addScreenNameToStack(current);
  if (target == MAP || target == QUESTION) dropStartScreen();
  _currentScreen = getScreen(target);
  ViewRegistry::previousScreen = std::exchange(ViewRegistry::currentScreen, target);
  const bool hasTab = target == MAP || target == StartScreen::NAME;
  panelLayer_->page(hasTab ? nullptr : _currentScreen->asset());
  Stage::current()->takesTouches(true);
  _currentScreen->asset()->removeFromParent();  // it may still be sliding out
  _screensContainer->addChild(_currentScreen->asset());
}

// A name on top of the stack isn't repeated, unless it stands further down too.
void View::addScreenNameToStack(const std::string& name) {
  const auto first = std::find(_screensStack.begin(), _screensStack.end(), name);
  if (first == _screensStack.end() || first + 1 != _screensStack.end()) _screensStack.push_back(name);
}

// Its pictures are large, and it is seldom seen again.
void View::dropStartScreen() {
  const auto start = std::dynamic_pointer_cast<StartScreen>(_screens[StartScreen::NAME]);
  _screens.erase(StartScreen::NAME);
  if (!start) return;
  start->remove(start == _currentScreen, Tutorial::conditions().needDisposeLogoTexture());
  leavingStart_ = start;
}

void View::onShowPrevScreen(const ShowPreviousScreenNote& note) {
  std::string target = StartScreen::NAME;
  Params params;
  if (!_screensStack.empty()) {
    target = _screensStack.back();
    _screensStack.pop_back();
    if (target == MAP) params = note.params;
  }
  sendNotification(ShowScreenNote(target, params, note.hidePreviousScreen, false));
}

void View::onShowPopup(const ShowPopupNote& note) {
  auto popup = getPopup(note.popupName);
  if (!popup) return;
  // This one tells of failures in the news, which only the open settings panel shows.
  const bool allowed =
      note.popupName != FastFailPopup::NAME || SettingsPanelState::type == SettingsPanelState::FULL;
  if (allowed) popup->finishHiding();
  popup = getPopup(note.popupName);  // some do away with themselves once they have gone
  if (allowed && !popup->asset()->stage()) {
    popup->data(note.params);
    _popupsContainer->addChild(popup->asset());
  } else if (note.forceUpdate) {
    popup->data(note.params);
  }
}

void View::onRemovePopup(const HidePopupNote& note) {
  const bool all = note.screenName == HidePopupNote::ALL;
  const std::string except = all ? note.params.get(HidePopupNote::EXCEPT) : "";
  const auto popups = _popups;
  for (const auto& [name, popup] : popups) {
    const bool meant = all ? name != except : name == note.screenName;
    if (meant && popup && popup->asset()->parent() == _popupsContainer.get()) popup->hide();
  }
}

void View::onRemoveView(const RemoveViewInstanceNote& note) {
  const auto drop = [&](auto& views) {
    const auto found = views.find(note.instName);
    if (found == views.end()) return;
    const auto view = found->second;
    views.erase(found);
    if (view) view->destroy();
  };
  if (note.instType == RemoveViewInstanceNote::TYPE_POPUP) drop(_popups);
  if (note.instType == RemoveViewInstanceNote::TYPE_SCREEN) drop(_screens);
}

void View::onOpenNextLevel() {
  const auto tellMap = [this] {
    if (const auto map = std::dynamic_pointer_cast<MapScreen>(getScreen(MAP))) map->updateForOpenNextLevels();
  };
  const std::string lost = LoseChampionScreen::NAME;
  if (ViewRegistry::currentScreen != lost) return tellMap();
  // Who has begun another game by then, or looks at something else, isn't torn out of it.
  const auto goOn = [tellMap, lost] {
    ViewRegistry::currentScreen == lost ? ToMap::enter({MapParams::OPEN_NEXT_LEVEL(true)}) : tellMap();
  };
  Stage::current()->clock()->delayCall({this, goOn}, LOST_DUEL_DELAY);
}

}  // namespace quorbel
