/*
 * Moves the settings panel between closed, column only and column with page, by finger, button or
 * note. Touches on the tab feed motion_, which works out the offset and, on release, the next
 * state; the sheet is placed at that offset. State changes meet in go, which updates the sheet,
 * springs the panel to its place and sends a note. A held finger and a running spring both write
 * motion_.offset, so each has to end the other.
 */
#include "profile/settings/Settings.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "notes/TutorialNotes.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "server/login/ServiceFBNote.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

namespace {

// Indexed by PanelState in go, so the order must be that of its enumerators.
constexpr const char* NAMES[] = {SettingsPanelState::CLOSE, SettingsPanelState::FAST,
                                 SettingsPanelState::FULL};
constexpr double APPEAR = 0.3, SPRING = 1.3;  // seconds

}  // namespace

void Settings::initializeContent() {
  beside_ = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), 0);
  beside_->name(BESIDE);
  beside_->alpha(0.01);
  beside_->visible(false);
  beside_->addTouchListener({this, &Settings::onBeside});

  sheet_->tab->addTouchListener({this, &Settings::onTouch});
  asset()->addChildren(beside_, sheet_);
  connect();
}

void Settings::connect() {
  sheet_->column->onSettings = {this, &Settings::onSettingsButton};
  sheet_->column->onNews = {this, &Settings::onNewsButton};
  asset()->addEventListener(DisplayObject::ADDED_TO_STAGE, {this, &Settings::appear});
  listen(&Settings::onScreen);
  listen(&Settings::onShowSettings);
  listen(&Settings::onMark);
  listen([this](const ServiceFBNote& note) { sheet_->refresh(note.inited); });
  const auto allowed = [this] { sheet_->refresh(Services::getInstance().isFBInit()); };
  listen<TutorialCompleteNote>(allowed);
  listen<TutorialConditionsChangedNote>(allowed);
}

void Settings::appear() {
  asset()->touchable(false);
  // Starts one tab's width to the right, beyond the edge, and takes no touches until it has
  // arrived.
  asset()->x(sheet_->tab->tabWidth());
  auto slide = Stage::current()->clock()->tween(asset().get(), APPEAR, "easeOut");
  slide->x(0);
  slide->onComplete = {this, [this] { asset()->touchable(true); }};
}

// ---- from one state to another

void Settings::go(PanelState state) {
  const bool opens = state != PanelState::Closed, wasFull = motion_.state == PanelState::Full;
  // Only a panel that is fully shut lets its buttons pop in; after a drag from the closed state
  // the offset is no longer 0 and the buttons are already in sight.
  if (motion_.state == PanelState::Closed && opens && motion_.offset == 0) sheet_->column->popIn();
  motion_.state = state;
  hold(false);
  SettingsPanelState::type = NAMES[int(state)];
  if (opens) {
    sheet_->arm(true);
    sheet_->refresh(Services::getInstance().isFBInit());
  }
  beside_->visible(opens);
  sheet_->tab->isOpen(state == PanelState::Full);
  if (state == PanelState::Full)
    sheet_->showPage(sheet_->showsMessages());
  else
    sheet_->leavePage();
  spring();
  Game::fxSound().playFx(SoundEnum::SLIDE);
  if (state == PanelState::Full && !wasFull)
    StatisticManager::instance().sendTag("Parametres::Accueil_parametres");
  sendNotification(SettingsUpdateNote(opens));
}

void Settings::spring() {
  sheet_->reveal(true);
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(this);
  auto move = clock.tween(this, SPRING, "veryEaseOutElastic");
  move->value([this] { return motion_.offset; },
              [this](double v) {
                motion_.offset = v;
                sheet_->place(motion_.offset);
              },
              motion_.placeOf(motion_.state));
  // Only at rest may a closed sheet be hidden; until then it is still sliding out of sight.
  move->onComplete = {this, [this] { sheet_->reveal(motion_.state != PanelState::Closed); }};
}

void Settings::showNews() {
  // Must go out before the messages show, because onMark ignores the news mark while they are
  // visible. The page is likewise chosen before go, which shows again whichever page the sheet
  // reports.
  sendNotification(ShowExclamPointOnSettingsNote(Constants::SETTINGS_EXCLAM_ON_NEWS, false));
  sheet_->showPage(true);
  go(PanelState::Full);
  sheet_->inbox->reset();
}

void Settings::close() {
  // A panel pulled from the closed state still counts as Closed until release, so held_ is asked
  // too. go then drops the finger's hold, and onTouch ignores the rest of that drag.
  if (held_ || motion_.state != PanelState::Closed) go(PanelState::Closed);
}

void Settings::leaveFull() {
  if (motion_.state == PanelState::Full) sendNotification(UpdateCurrentScreenTagNote(NAME));
}

void Settings::lock(bool value) {
  if (asset()->touchable() != value) return;
  asset()->touchable(!value);
  if (value) close();
}

// ---- fingers

void Settings::hold(bool v) {
  if (held_ != v) sheet_->tab->press(v);
  held_ = v;
}

void Settings::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) hold(!Tutorial::instance().waitToUserAction());
  if (!held_) return;
  const bool wasSwipe = motion_.isSwipe;
  motion_.drag(touch);
  if (motion_.isSwipe != wasSwipe) sendNotification(SettingsUpdateNote(true));
  if (touch.phase == TouchPhase::Began) {
    sheet_->arm(false);
    Stage::current()->clock()->removeTweens(this);
    sheet_->refresh(Services::getInstance().isFBInit());
  }
  sheet_->reveal(true);
  sheet_->place(motion_.offset);
  if (touch.phase != TouchPhase::Ended) return;
  hold(false);
  // A lost touch, or a release that gives no state, keeps the old one. If the offset is already
  // that state's, arming the sheet again is enough; otherwise go springs it back.
  const auto next = touch.isLost ? std::nullopt : motion_.release(touch, sheet_->tab->isOnTab(touch));
  if (!next) {
    const bool isInPlace = motion_.offset == motion_.placeOf(motion_.state);
    return isInPlace ? sheet_->arm(true) : go(motion_.state);
  }
  // Comes before go, which overwrites the state that leaveFull looks at.
  if (*next != PanelState::Full) leaveFull();
  go(*next);
}

void Settings::onBeside(const Touch& touch) {
  // While a finger drags the tab the sheet isn't armed, so a second finger beside it can't close
  // the panel.
  if (touch.phase != TouchPhase::Ended || touch.isLost || !sheet_->armed()) return;
  leaveFull();
  go(PanelState::Closed);
}

void Settings::onSettingsButton() {
  if (newsIsVisible()) return sheet_->showPage(false);
  go(motion_.state == PanelState::Full ? PanelState::Fast : PanelState::Full);
}

void Settings::onNewsButton() {
  if (newsIsVisible())
    go(PanelState::Fast);
  else
    showNews();
}

// ---- notes

void Settings::onScreen(const ShowScreenNote& note) {
  const std::string& screen = note.screenName;
  const bool hasTab = screen == MainScreens::TITLE || screen == MainScreens::MAP;
  if (hasTab != sheet_->tab->stands()) sheet_->arm(hasTab);
  const bool wasOpen = motion_.state != PanelState::Closed;
  close();
  if (wasOpen && screen == MainScreens::MAP) sendNotification(UpdateCurrentScreenTagNote(NAME));
  sheet_->tab->stand(hasTab);
  showMarks();
  sheet_->column->screen(screen);
}

void Settings::onShowSettings(const ShowSettingsNote& note) {
  if (note.screenName == ShowSettingsNote::CLOSED) close();
  if (note.screenName != ShowSettingsNote::NEWS) return;
  showNews();
  if (note.params.has(ShowSettingsNote::PANEL.name))
    sheet_->inbox->open(note.params.get(ShowSettingsNote::PANEL));
}

// What the tutorial doesn't allow to be marked is not remembered either.
void Settings::onMark(const ShowExclamPointOnSettingsNote& note) {
  const bool value = note.value && Tutorial::conditions().canAchievementCountingAndCheck();
  if (note.exclamationPosition == Constants::SETTINGS_EXCLAM_ON_BADGES) marks_.badge = value;
  // While the messages are in view, their mark is neither set nor cleared.
  if (note.exclamationPosition == Constants::SETTINGS_EXCLAM_ON_NEWS && !newsIsVisible()) marks_.news = value;
  showMarks();
}

void Settings::showMarks() {
  // The marks themselves stay in marks_ while the tab is away, and can show again when it returns.
  marks_.visible = sheet_->tab->stands() && Tutorial::conditions().canAchievementCountingAndCheck();
  sheet_->marks(marks_);
}

}  // namespace quorbel
