#pragma once

#include "core/BaseScreen.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// Base of the screens that end a game. The map's pictures had to go for the game: this brings them back, and
// whoever leaves earlier waits for them. Of the buttons the first press counts, once the screen stands. When
// there are no credits for the game that it asks for, a popup says so and the buttons work again.
class BaseCompleteGameScreen : public BaseScreen {
 public:
  using BaseScreen::BaseScreen;

 protected:
  void addedToStageHandler() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  void hide() override;
  virtual void loadTextures();    // nothing while they are on their way
  virtual void unloadTextures();  // those of the game just played

  // What buttons do.
  bool press();                                 // false: it doesn't count
  void choose(std::function<void()> navigate);  // goes there once the map's pictures are back
  void startGame(const Notification& request);  // keeps the pictures of the game
  void returnToMap(Params params = {});         // those of the map screen, e.g. {"openNextChampion", true}

  virtual void addListeners() { armed_ = true; }  // the buttons answer
  virtual void removeListeners() { armed_ = false; }
  virtual void onShowPopup(const Notification& note);

  const std::shared_ptr<PopIn> _popIn = make<PopIn>();  // what pops in once the screen has come
  bool _unloadTexturesOnClose = false, _loadTexturesComplete = false;
  std::function<void()> _navigateFuction;  // waits for the pictures

 private:
  void onTexturesLoaded();

  bool armed_ = false, loading_ = false;
};

}  // namespace quorbel
