#include "profile/settings/Settings.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Game.h"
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

constexpr const char* NAMES[] = {SettingsPanelState::CLOSE, SettingsPanelState::FAST,
                                 SettingsPanelState::FULL};
constexpr double FREE = 200;  // of the stage's width, beside the page
constexpr double SHADOW = 28, BEYOND = 300;
constexpr double APPEAR = 0.3, SPRING = 1.3;  // seconds

double columnWidth() { return QuickColumn::WIDTH * Dimension::relativeScale(); }

}  // namespace

Settings::Settings()
    : pageWidth_(Dimension::stageWidth() - FREE * Dimension::relativeScale()),
      motion_(columnWidth(), pageWidth_) {}

void Settings::initializeContent() {
  beside_ = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), 0);
  beside_->name("empty field");
  beside_->alpha(0.01);
  beside_->visible(false);
  beside_->addTouchListener({this, &Settings::onBeside});

  column_ = make<QuickColumn>();
  page_ = make<SettingsPage>(pageWidth_);
  inbox_ = make<NewsInbox>(pageWidth_);
  for (const auto& page : {page_->asset(), inbox_->asset()}) page->x(columnWidth());
  controls_ = make<Sprite>();
  controls_->addChildren(page_->asset(), inbox_->asset(), column_->asset());
  content_ = make<Sprite>();
  content_->visible(false);
  addGround();
  content_->addChild(controls_);

  tab_ = make<PanelTab>();
  tab_->addTouchListener({this, &Settings::onTouch});
  panel_ = make<Sprite>();
  panel_->x(Dimension::stageWidth());
  panel_->addChildren(content_, tab_);
  asset()->addChildren(beside_, panel_);
  showPage(false);
  listen();
}

// A shadow on what lies beside the panel, then strips that brighten towards the page. White goes on behind
// it, for when the panel springs too far.
void Settings::addGround() {
  constexpr std::pair<double, std::uint32_t> STRIPS[] = {
      {10, 0xBFB3D0}, {15, 0xCFC5DE}, {25, 0xDCD4E8}, {70, 0xE8E2F1}};
  const double r = Dimension::relativeScale(), height = Dimension::stageHeight();
  auto shadow = make<Quad>(SHADOW, height, 0);
  shadow->x(-SHADOW);
  for (auto corner : {Quad::TopLeft, Quad::BottomLeft}) shadow->corner(corner, 0, 0);
  for (auto corner : {Quad::TopRight, Quad::BottomRight}) shadow->corner(corner, 0, 0.4);
  shadow->touchable(false);
  content_->addChild(shadow);
  double x = 0;
  const auto strip = [&](double width, std::uint32_t color) {
    auto made = make<Quad>(width, height, color);
    made->x(x);
    x += width;
    content_->addChild(made);
  };
  for (const auto& [width, color] : STRIPS) strip(width * r, color);
  strip(pageWidth_ + BEYOND, 0xFFFFFF);
}

void Settings::listen() {
  column_->onSettings = {this, &Settings::onSettingsButton};
  column_->onNews = {this, &Settings::onNewsButton};
  asset()->addEventListener(DisplayObject::ADDED_TO_STAGE, {this, &Settings::appear});
  addListener(ShowScreenNote::NAME, {this, &Settings::onScreen});
  addListener(ShowSettingsNote::NAME, {this, &Settings::onShowSettings});
  addListener(ShowExclamPointOnSettingsNote::NAME, {this, &Settings::onMark});
  addListener(ServiceFBNote::NAME,
              {this, [this](const Notification& note) { refresh(note.as<ServiceFBNote>().inited); }});
  const Callback<const Notification&> allowed{this, [this] { refresh(Services::getInstance().isFBInit()); }};
  addListener(TutorialCompleteNote::NAME, allowed);
  addListener(TutorialConditionsChangedNote::NAME, allowed);
}

void Settings::appear() {
  asset()->touchable(false);
  asset()->x(tab_->tabWidth());
  auto slide = make<Tween>(asset().get(), APPEAR, "easeOut");
  slide->x(0);
  slide->onComplete = {this, [this] { asset()->touchable(true); }};
  Stage::current()->clock()->add(slide);
}

// ---- from one state to another

void Settings::go(PanelState state) {
  const bool opens = state != PanelState::Closed, wasFull = motion_.state == PanelState::Full;
  motion_.state = state;
  SettingsPanelState::type = NAMES[int(state)];
  if (opens) {
    controls_->touchable(true);
    refresh(Services::getInstance().isFBInit());
  }
  beside_->visible(opens);
  tab_->isOpen(state == PanelState::Full);
  showPage(state == PanelState::Full && inbox_->asset()->visible());
  spring();
  Game::fxSound().playFx(SoundEnum::SLIDE);
  if (state == PanelState::Full && !wasFull)
    StatisticManager::instance().sendTag("Parametres::Accueil_parametres");
  sendNotification(SettingsUpdateNote(opens));
}

void Settings::spring() {
  content_->visible(true);
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(this);
  auto move = make<Tween>(this, SPRING, "veryEaseOutElastic");
  move->value([this] { return motion_.offset; },
              [this](double v) {
                motion_.offset = v;
                panel_->x(Dimension::stageWidth() + v);
              },
              motion_.placeOf(motion_.state));
  move->onComplete = {this, [this] { content_->visible(motion_.state != PanelState::Closed); }};
  clock.add(move);
}

void Settings::showPage(bool inbox) {
  const bool full = motion_.state == PanelState::Full;
  page_->asset()->visible(!inbox);
  inbox_->asset()->visible(inbox);
  column_->page(full && !inbox, full && inbox);
}

void Settings::showNews() {
  sendNotification(ShowExclamPointOnSettingsNote(Constants::SETTINGS_EXCLAM_ON_NEWS, false));
  inbox_->reset();
  inbox_->asset()->visible(true);
  go(PanelState::Full);
}

void Settings::leaveFull() {
  if (motion_.state == PanelState::Full) sendNotification(UpdateCurrentScreenTagNote(NAME));
}

void Settings::refresh(bool loggedIn) {
  column_->refresh();
  page_->refresh(loggedIn);
}

void Settings::updateMarks() {
  column_->marks(marks_);
  tab_->mark(marks_.onTab());
}

void Settings::lock(bool value) {
  if (asset()->touchable() != value) return;
  asset()->touchable(!value);
  if (value && motion_.state != PanelState::Closed) go(PanelState::Closed);
}

// ---- fingers

void Settings::onTouch(const Touch& touch) {
  if (Tutorial::instance().waitToUserAction()) return;
  const bool wasSwipe = motion_.isSwipe;
  motion_.drag(touch);
  if (motion_.isSwipe != wasSwipe) sendNotification(SettingsUpdateNote(true));
  if (touch.phase == TouchPhase::Began) {
    controls_->touchable(false);
    Stage::current()->clock()->removeTweens(this);
    refresh(Services::getInstance().isFBInit());
  }
  content_->visible(true);
  panel_->x(Dimension::stageWidth() + motion_.offset);
  if (touch.phase != TouchPhase::Ended) return;
  const auto next = motion_.release(touch, tab_->isOnTab(touch));
  if (!next) return;
  if (*next != PanelState::Full) leaveFull();
  go(*next);
}

void Settings::onBeside(const Touch& touch) {
  if (touch.phase != TouchPhase::Ended || !controls_->touchable()) return;
  leaveFull();
  go(PanelState::Closed);
}

void Settings::onSettingsButton() {
  if (newsIsVisible()) return showPage(false);
  go(motion_.state == PanelState::Full ? PanelState::Fast : PanelState::Full);
}

void Settings::onNewsButton() { newsIsVisible() ? go(PanelState::Fast) : showNews(); }

// ---- notes

void Settings::onScreen(const Notification& note) {
  const std::string& screen = note.as<ShowScreenNote>().screenName;
  const bool hasTab = screen == "StartScreen" || screen == "MapScreen";
  if (hasTab != tab_->visible()) controls_->touchable(hasTab);
  if (motion_.state != PanelState::Closed) {
    go(PanelState::Closed);
    if (screen == "MapScreen") sendNotification(UpdateCurrentScreenTagNote(NAME));
  }
  tab_->visible(hasTab);
  marks_.visible = hasTab && Tutorial::conditions().canAchievementCountingAndCheck();
  updateMarks();
  column_->screen(screen);
}

void Settings::onShowSettings(const Notification& sent) {
  const auto& note = sent.as<ShowSettingsNote>();
  if (note.screenName == "Closed" && motion_.state != PanelState::Closed) go(PanelState::Closed);
  if (note.screenName != "News") return;
  showNews();
  if (note.params.has("panel")) inbox_->open(note.params.get<int>("panel"));
}

// What the tutorial doesn't allow to be marked is not remembered either.
void Settings::onMark(const Notification& sent) {
  const auto& note = sent.as<ShowExclamPointOnSettingsNote>();
  const bool value = note.value && Tutorial::conditions().canAchievementCountingAndCheck();
  if (note.exclamationPosition == Constants::SETTINGS_EXCLAM_ON_BADGES) marks_.badge = value;
  if (note.exclamationPosition == Constants::SETTINGS_EXCLAM_ON_NEWS && !newsIsVisible()) marks_.news = value;
  updateMarks();
}

}  // namespace quorbel
