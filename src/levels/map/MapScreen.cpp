/*
 * Puts the map together from the corridor, two corner buttons and a MapRoad that leads through
 * them, and carries out the parameters with which the map is opened. A page to slide to and a
 * tutorial setup go to the road at once, while the other parameters set flags that goOn() uses
 * after the map has appeared. Notes about synced results, the energy panel and a reset are passed
 * on to the road, the corridor and the duel button. Music and screen tags follow the state of the
 * level in the middle.
 */
#include "levels/map/MapScreen.h"

#include "core/Dimension.h"
#include "core/MapParams.h"
#include "core/Music.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "core/TextureSettings.h"
#include "credits/gift/CheckDailyRewardCommand.h"
#include "levels/LevelManager.h"
#include "news/NewsManager.h"
#include "notes/EnergyNotes.h"
#include "notes/LevelNotes.h"
#include "notes/ShopNotes.h"
#include "player/GetPlayerInfoCommand.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "player/UserInfo.h"
#include "social/MultiplayerManager.h"
#include "tutorial/Tutorial.h"
#include "ui/lightPost.h"

namespace quorbel {

namespace {

constexpr double EDGE = 14;         // between the buttons and the edges of the stage
constexpr double SLIDING_IN = 0.5;  // seconds

}  // namespace

void MapScreen::build() {
  BaseScreen::build();
  param(MapParams::OPEN_ACTUAL_SCREEN, openActualScreen_);
  param(MapParams::OPEN_NEXT_CHAMPION, openNextChampion_);
  param(MapParams::OPEN_MULTIPLAYER_GAME, openMultiplayerGame_);
  param(MapParams::OPEN_NEXT_LEVEL, [this](bool v) {
    // If the map already shows the next level open, the request is not taken over and the flag
    // keeps its value.
    if (road_->canOpenNextLevel()) openNextLevel_ = v;
  });
  // A map that takes no touches is treated as still sliding in, so the corridor waits half a
  // second before it moves.
  param(MapParams::LEVEL, [this](int page) { road_->slideTo(page, asset()->touchable() ? 0 : SLIDING_IN); });
  param(MapParams::SETUP_FOR_TUTORIAL, [this](int moment) {
    if (moment <= 0) return;
    setupForTutorial_ = true;
    road_->tutorial().setupView(moment);
  });
  listen<ReinitMapNote>(&MapScreen::resetToUpToDateFrameState);
  listen(&MapScreen::onSync);
  listen(&MapScreen::onEnergyPanel);
}

void MapScreen::initializeContent() {
  slideBehind(lightPost());
  corridor_ = make<Corridor>(LevelManager::instance().levelsCount(), clock());
  asset()->addChild(corridor_);
  for (const auto& level : corridor_->views())
    level->addEventListener(MapChampion::CHANGE_STATE, {this, &MapScreen::onStateOfLevel});
  // The controls have to exist before the road, whose constructor takes the back button. Further
  // down, readPages() comes before goTo(), because it tells the corridor which pages are open.
  addControls();
  road_ = make<MapRoad>(corridor_, back_, clock());
  const auto onWallSeen = [this](bool seen) {
    // The road can be reset while the map is off the stage. The wall's pictures are then neither
    // taken nor given back.
    if (!asset()->stage()) return;
    const auto& wall = TextureSettings::mapNames();
    if (seen)
      pictures().take(wall, nullptr);
    else
      pictures().giveBack(wall);
  };
  road_->wallSeen = {this, onWallSeen};
  road_->readPages();
  corridor_->goTo(road_->actualPage());
  corridor_->current().firstTimetInit();
  tellProfile();
}

// In the corners, as large as everything that is laid out on a page.
void MapScreen::addControls() {
  const double scale = Dimension::relativeScale();
  const auto inCorner = [&](const DisplayPtr& part, double x, double y) {
    auto corner = make<Sprite>();
    corner->scale(scale);
    corner->place(x, y);
    corner->addChild(part);
    asset()->addChild(corner);
  };
  back_ = make<MapBackButton>(clock());
  back_->name(TextsEnum::RETURN);
  // The origin of this button is its middle, so half its width is enough. With a width of 100 and
  // a scale of 2 it stands (50 + 14) * 2 = 128 points from the left and lower edges.
  const double reach = back_->width() / 2 + EDGE;
  inCorner(back_, reach * scale, Dimension::stageHeight() - reach * scale);
  duels_ = make<DuelMode>();
  // This one is placed by its left edge, so its whole width is taken off.
  inCorner(duels_->button(), Dimension::stageWidth() - (duels_->button()->width() + EDGE) * scale,
           EDGE * scale);
}

// Without a network the player's profile couldn't be sent to the server earlier.
void MapScreen::tellProfile() {
  const auto& player = UserInfo::instance();
  if (!player->userID().empty() && !player->name().empty() && !UpdatePlayerInfoCommand::wasSent())
    runCommand<GetPlayerInfoCommand>();  // which sends what is newer here
}

void MapScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  // Has to come before goOn(), which clears both flags.
  if (!openNextChampion_ && !setupForTutorial_) corridor_->current().update();
  goOn();
}

// In this order: what has changed in the levels, what stands around them, and then what opens by itself.
void MapScreen::goOn() {
  const auto& may = Tutorial::conditions();
  // The exchange stands behind the test, so a tutorial setup leaves the flag set for the next time
  // the map appears. The same holds for openNextChampion_ below.
  const bool next = !setupForTutorial_ && std::exchange(openNextLevel_, false);
  if (next) road_->closeLevel(true);
  if (!setupForTutorial_ && std::exchange(openNextChampion_, false)) road_->openNextChampion();
  if (may.settingsNewsButtonEnabled()) NewsManager::instance().reset();
  // When the actual level is about to open, the panel, the promo and the gift are left to MapRoad,
  // which brings them if the level stays closed.
  if (may.energyPanelVisible() && !openActualScreen_) {
    sendNotification(EnergyPanelShowHideNote(EnergyPanelShowHideNote::S_SHOW));
    // The tutorial has its own time for it, below.
    if (Tutorial::isComplete()) sendNotification(TimedPromoViewNote(TimedPromoViewNote::ACTION_SHOW));
  }
  auto& tutorial = road_->tutorial();
  tutorial.hasPopupForMethod("onAppearCompleteHandler");
  if (Tutorial::inProgress()) playMusic();  // it may have changed the level on the way here
  if (!openActualScreen_) tutorial.checkForAdditionalPopups();
  if (!openActualScreen_ && Tutorial::isComplete())
    runCommand<CheckDailyRewardCommand>(CheckDailyRewardCommand::ACTION_TYPE_CHECK_POPUP);
  // Cleared only after the steps above have tested it. Until then onStateOfLevel() ignores changes
  // of state as well.
  setupForTutorial_ = false;
  tutorial.checkForShowButton();
  if (std::exchange(openActualScreen_, false))
    openActual();
  else
    duels_->show();
  MultiplayerManager::getInstance().sendCachedRequests();
  // Here the exchange comes first, so the request is used up even if the tutorial isn't complete.
  if (std::exchange(openMultiplayerGame_, false) && Tutorial::isComplete()) duels_->choose(false);
}

// The player comes from the title. He may have left a level open, or in the middle of a step.
void MapScreen::openActual() {
  resetToUpToDateFrameState();
  road_->openActualLevel();
}

void MapScreen::hide() {
  BaseScreen::hide();
  corridor_->slip();
  corridor_->current().completeAppearPool();
  if (Tutorial::conditions().energyPanelVisible()) {
    sendNotification(
        EnergyPanelShowHideNote(EnergyPanelShowHideNote::S_HIDE, {EnergyPanelShowHideNote::SLIDES(true)}));
    sendNotification(TimedPromoViewNote(TimedPromoViewNote::ACTION_HIDE, {TimedPromoViewNote::FORCE(true)}));
  }
  // A request that goOn() has not used by now must not open a duel when the map appears again.
  openMultiplayerGame_ = false;
}

void MapScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  duels_->hide();
}

// While the map slides out, its button stays on it.
void MapScreen::onEnergyPanel(const EnergyPanelShowHideNote& note) {
  // hide() sends S_HIDE itself. Without the test for touches the button would vanish at once,
  // instead of in onHideCompleteHandler() when the map has gone.
  if (!asset()->stage() || !asset()->touchable()) return;
  const bool shown = note.state == EnergyPanelShowHideNote::S_SHOW;
  if (shown)
    duels_->show();
  else
    duels_->hide();
}

void MapScreen::onStateOfLevel(const Event& event) {
  // Changes in the neighbour don't count, and neither do those that a tutorial setup forces on the
  // level.
  if (!asset()->stage() || event.target != &corridor_->current() || setupForTutorial_) return;
  sendTag();
  // Entering STATE_CHAMPION leaves the music as it is. When goOn() calls playMusic(), that state
  // does get MAP_CHAMPION.
  if (corridor_->current().state() != MapChampion::STATE_CHAMPION) playMusic();
}

void MapScreen::playMusic() const {
  const bool isCorridor = corridor_->current().state() == MapChampion::STATE_FRAME;
  Music::play(isCorridor ? SoundEnum::GALLERY_SUPERCHAMP : SoundEnum::MAP_CHAMPION);
}

std::string MapScreen::tag() const {
  if (!road_->tutorial().canSendScreenTagFromAddedToStageHandler()) return "";
  const int state = corridor_->current().state();
  if (state == MapChampion::STATE_CHAMPION) return "";
  return state == MapChampion::STATE_FRAME ? "Jeu::Couloir_des_champions" : "Jeu::Super_champion";
}

void MapScreen::resetToUpToDateFrameState() {
  openNextLevel_ = openNextChampion_ = false;  // they belonged to what was shown before
  // The road is reset first, so that no slide or zoom is still running when the corridor jumps to
  // the page where the player goes on.
  road_->reset();
  road_->readPages();
  corridor_->goTo(road_->actualPage());
}

void MapScreen::updateForOpenNextLevels() {
  road_->readPages();
  // In the middle of a step, or in an open level, only the pages are read and the corridor is left
  // alone.
  if (road_->state() == MapState::CORRIDOR) corridor_->refresh();
}

void MapScreen::onSync(const SyncStatusNote& note) {
  if (!road_->tutorial().canUpdateOnSyncStatusNote()) return;
  // The pages are read for each status that the tutorial lets through, even off the stage. The
  // views are brought up to date only for a new result while the map is on the stage.
  road_->readPages();
  if (note.status != SyncStatusNote::STATUS_HAVE_NEW_RESULT || !asset()->stage()) return;
  // A level that is just opening has the state of the corridor still.
  if (road_->state() == MapState::CORRIDOR)
    corridor_->refresh();
  else
    corridor_->current().update();
  corridor_->showNames();
}

}  // namespace quorbel
