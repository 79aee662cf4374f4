#pragma once

#include <array>
#include <functional>

#include "core/BaseScreen.h"
#include "levels/LevelSystem.h"
#include "levels/MapQuestionIcon.h"
#include "player/avatar/UserAvatarIcon.h"
#include "ui/buttons/ButtonBig.h"
#include "ui/layout/DesignPage.h"

namespace quorbel {

// Where the player stands: the champion to beat now in the middle of six question slots, and the duel once
// all slots hold a token. Test builds can start every other type of game too.
class MapScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "MapScreen";
  void updateForOpenNextLevels() { refresh(); }

  // Test builds give it a row of buttons for games at the place shown: position of the level, champion.
  using Place = std::function<std::pair<int, int>()>;
  static inline std::function<SpritePtr(Place)> testButtons;

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override { refresh(); }
  void onAppearCompleteHandler() override;
  void hide() override;

 private:
  void tellProfile();
  void addSlots();
  void refresh();
  void findPlace();
  void showSlots();
  void onSlot(int slot);
  void onDuel();
  void onMessage(const Notification& note);

  PagePtr page_;
  TextFieldPtr level_, name_, hint_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  std::array<std::shared_ptr<MapQuestionIcon>, 6> slots_;
  std::shared_ptr<Button> duel_, back_;
  double middle_ = 0;                // of the champion, from the top
  int position_ = 1, champion_ = 0;  // 6: the super champion
  Params message_;                   // of the last result
  bool openActualScreen_ = false, openNextLevel_ = false, openMultiplayerGame_ = false;
  int leveIndexWithAnimation_ = 0, setupforTutorial_ = 0;
};

}  // namespace quorbel
