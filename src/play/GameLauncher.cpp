#include "play/GameLauncher.h"

#include <algorithm>

#include "core/CallOnNextFrameCommand.h"
#include "core/Constants.h"
#include "core/InGameTextureManager.h"
#include "core/Logger.h"
#include "core/MainScreens.h"
#include "core/Music.h"
#include "core/SplashParams.h"
#include "duels/DuelParams.h"
#include "duels/themes/ThemeScreen.h"
#include "notes/DuelNotes.h"
#include "notes/GameNotes.h"
#include "play/GameSteps.h"
#include "play/question/QuestionGameScreen.h"
#include "server/StatisticManager.h"
#include "shop/adverts/AdManager.h"
#include "social/MultiplayerManager.h"
#include "stage/Stage.h"
#include "tutorial/Phase.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

namespace {

constexpr const char* MARKER = "[Launch]";
constexpr double SPLASH_PAUSE = 1;  // seconds on the splash

int ownedBy(const std::vector<ThemeVO>& themes, int owner) {
  const auto found =
      std::find_if(themes.begin(), themes.end(), [owner](const auto& theme) { return theme.owner == owner; });
  return found == themes.end() ? -1 : int(found - themes.begin());
}

}  // namespace

void GameLauncher::start() {
  Music::play(run_.road.music);
  if (run_.road.tag) StatisticManager::instance().sendTag(run_.road.tag);
  if (run_.road.advert)
    showAdvert();
  else
    showSplashScreen();
}

void GameLauncher::stop() { AdManager::instance().clearFetchCallback(this); }

void GameLauncher::showAdvert() {
  waitsForAdvert_ = true;
  const auto onAnswer = [this](bool ready) {
    if (!ready) return showSplashScreen();
    AdManager::instance().showFetchedAd({this, &GameLauncher::showSplashScreen});
  };
  AdManager::instance().fetchForPlayer(AdManager::AD_MULTIPLAYER, {this, onAnswer}, false);
}

void GameLauncher::showSplashScreen() {
  waitsForAdvert_ = false;
  Logger::log(MARKER, "showSplashScreen");
  hasNoSplash_ = Tutorial::inProgress() && Tutorial::instance().phase() < Phase::FIRST_DUEL;
  if (hasNoSplash_) return onJingleShown();
  sendNotification(ShowScreenNote(MainScreens::SPLASH,
                                  {SplashParams::LABEL(run_.road.splash),
                                   SplashParams::APPEAR_COMPLETE({this, &GameLauncher::onJingleShown})}));
}

void GameLauncher::onJingleShown() {
  Logger::log(MARKER, "onJingleShown");
  if (gameType() == GameTypeEnum::QUESTION) GameSteps::callChampion(run_);
  Stage::current()->clock()->delayCall({this, &GameLauncher::startLoadTextures}, SPLASH_PAUSE);
}

void GameLauncher::startLoadTextures() {
  Logger::log(MARKER, "startLoadTextures");
  auto& textures = InGameTextureManager::inst();
  textures.clean();
  for (const char* name : {"question", "header_ingame", "labels_results"}) textures.addAtlasToLoad(name);
  for (const auto& name : run_.road.atlases) textures.addAtlasToLoad(name);
  for (const auto& name : run_.road.textures) textures.addTextureToLoad(name);
  textures.load({this, &GameLauncher::initDataBase});
}

void GameLauncher::initDataBase() {
  Logger::log(MARKER, "initDataBase");
  run_.road.ask(run_, {this, &GameLauncher::onDataBaseInited});
}

void GameLauncher::onDataBaseInited(bool ready) {
  Logger::log(MARKER, "onDataBaseInited");
  if (!ready || !run_.road.isDuel()) return launch(ready);
  Logger::logToFile("[DefiLauncher] onDataBaseInited");
  showSelectThemesScreen();
}

void GameLauncher::showSelectThemesScreen() {
  const auto& themes = run_.questions->themes();
  Params data{ThemeScreen::THEMES(themes),
              ThemeScreen::LOCATION(run_.level->location),
              ThemeScreen::PLAYER_INFO(run_.player),
              DuelParams::GAME_TYPE(gameType()),
              DuelParams::PLAYER_SELECTED_INDEX(ownedBy(themes, ThemeOwnerEnum::PLAYER)),
              DuelParams::OPPONENT_SELECTED_INDEX(ownedBy(themes, run_.road.opponentOwner))};
  if (run_.road.opponentOwner == ThemeOwnerEnum::AI)
    data.set(ThemeScreen::CHAMPION(run_.playerAI));
  else
    data.set(ThemeScreen::FRIEND(MultiplayerManager::getInstance().currentDefi->getOpponent()));
  listen(&GameLauncher::selectionThemesCompleteHandler);
  sendNotification(ShowScreenNote(ThemeScreen::NAME, {ThemeScreen::DATA(data)}));
  if (run_.road.offer) run_.road.offer(run_);
}

void GameLauncher::selectionThemesCompleteHandler(const SelectionThemesCompleteNote& chosen) {
  if (playerThemeID() != -1) return;  // heard already
  Logger::logToFile("[DefiLauncher] selectionThemesCompleteHandler");
  const auto& themes = run_.questions->themes();
  run_.playerTheme = themes.at(std::size_t(chosen.playerSelectedIndex));
  // The other player's game may be a newer one: nothing is known of his theme then.
  if (chosen.opponentSelectedIndex >= 0)
    run_.opponentTheme = themes.at(std::size_t(chosen.opponentSelectedIndex));
  const auto leave = [this] { stopListening(&GameLauncher::selectionThemesCompleteHandler); };
  runCommand<CallOnNextFrameCommand>(Callback<>{this, leave});
  run_.questions->whenReady({this, &GameLauncher::launch});  // the player may just have taken another quiz
}

void GameLauncher::launch(bool ready) {
  Logger::log(MARKER, "launch");
  hasNoSplash_ = false;
  if (!ready) return failed_();
  if (run_.road.opponentOwner == ThemeOwnerEnum::FRIEND) Logger::logToFile("[DefiWithHumanLauncher] launch");
  sendNotification(ShowScreenNote(
      QuestionGameScreen::NAME,
      run_.road.isDuel() ? Params{QuestionGameScreen::THEME(run_.playerTheme.label)} : Params()));
  run_.timer->mode = QuestionGameTimer::MODE_DEFUALT;
  run_.timer->startTimerValue = Constants::gameNumber(run_.road.timer);
  run_.road.setUp(run_);
  showNextQuestion();
}

void GameLauncher::showNextQuestion() {
  run_.timer->reset();
  const auto question = run_.questions->getNextQuestion();
  sendNotification(QuestionReadyNote(question, run_.questions->questionsCurrent()));
  run_.timer->start();
}

std::vector<int> GameLauncher::theme_ids() const {
  std::vector<int> ids;
  for (const auto& theme : run_.questions->themes()) ids.push_back(theme.id);
  return ids;
}

}  // namespace quorbel
