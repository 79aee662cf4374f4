#pragma once

#include "core/BaseScreen.h"

namespace quorbel {

// Base of the screens that end a game. The map's pictures had to go for the game: this brings them back, and
// whoever leaves earlier waits for them.
class BaseCompleteGameScreen : public BaseScreen {
 public:
  using BaseScreen::BaseScreen;

 protected:
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  virtual void loadTextures();
  virtual void unloadTextures();  // those of the game just played
  virtual void onloadTexturesComplete();

  void leave(std::function<void()> navigate);  // once the map's pictures are there
  void returnToMap(Params params = {});        // those of the map screen, e.g. {"openNextChampion", true}

  bool _unloadTexturesOnClose = false, _loadTexturesComplete = false;
  std::function<void()> _navigateFuction;  // waits for them
};

}  // namespace quorbel
