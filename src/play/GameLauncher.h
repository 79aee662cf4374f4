#pragma once

#include "core/AbstractModel.h"
#include "play/GameRun.h"

namespace quorbel {

struct SelectionThemesCompleteNote;

// Leads a game of any type from its start to its first question: through an advert, the splash, the loading
// of its pictures and questions, and the choice of themes. Then it hands out the other questions.
class GameLauncher : public AbstractModel {
 public:
  GameLauncher(GameRun run, Callback<> failed) : run_(std::move(run)), failed_(std::move(failed)) {}

  void start();
  void stop();  // called before the object is released
  void showNextQuestion();
  bool isUnseen() const { return waitsForAdvert_ || hasNoSplash_; }  // nothing is seen of the game yet

  const GameRun& run() const { return run_; }
  int gameType() const { return run_.road.gameType; }
  int playerThemeID() const { return run_.playerTheme.id; }  // -1 until it is chosen
  int opponentThemeID() const { return run_.opponentTheme.id; }
  std::vector<int> theme_ids() const;  // the four themes offered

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
  Callback<> failed_;  // called when there are no questions for this game
};

}  // namespace quorbel
