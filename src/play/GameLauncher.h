#pragma once

#include "core/AbstractModel.h"
#include "play/GameRun.h"

namespace quorbel {

struct SelectionThemesCompleteNote;

// Leads a game of any type from its start to its first question, then hands out the later ones: an advert,
// the splash, the game's pictures in place of the map's, the questions, the choice of themes.
class GameLauncher : public AbstractModel {
 public:
  GameLauncher(GameRun run, Callback<> failed) : run_(std::move(run)), failed_(std::move(failed)) {}

  void start();
  void stop();  // before it is let go
  void showNextQuestion();
  bool isUnseen() const { return waitsForAdvert_ || hasNoSplash_; }  // nothing is seen of the game yet

  const GameRun& run() const { return run_; }
  int gameType() const { return run_.road.gameType; }
  int playerThemeID() const { return run_.playerTheme.id; }  // -1 until it is chosen
  int opponentThemeID() const { return run_.opponentTheme.id; }
  std::vector<int> theme_ids() const;  // the four offered

 private:
  void showAdvert();
  void showSplashScreen();
  void onJingleShown();
  void startLoadTextures();
  void initDataBase();
  void onDataBaseInited(bool ready);
  void showSelectThemesScreen();
  void selectionThemesCompleteHandler(const SelectionThemesCompleteNote& chosen);
  void launch(bool ready);

  GameRun run_;
  bool waitsForAdvert_ = false, hasNoSplash_ = false;
  Callback<> failed_;  // there are no questions for this game
};

}  // namespace quorbel
