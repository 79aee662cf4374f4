#pragma once

#include <string>

#include "device/Callback.h"
#include "stage/Sprite.h"

namespace quorbel {

class MapAvatarIcon;

// The page of one level: its super champion seated in the corridor; opened, the ring of its champions; with a
// champion selected, his question slots. Whoever shows it moves it between its states and hears what the
// player wants: "CHANGE_STATE", "closeChampionEvent", "startQuestionGameEvent", "openNewChampionComplete".
class MapChampion : public Sprite {
 public:
  static constexpr int STATE_FRAME = 0, STATE_SUPER_CHAMPION = 1, STATE_CHAMPION = 2;
  static constexpr const char *CHANGE_STATE = "CHANGE_STATE", *CLOSE_CHAMPION_EVENT = "closeChampionEvent",
                              *OPEN_NEW_CHAMPION_ANIMATION_COMPLETE = "openNewChampionComplete";
  explicit MapChampion(std::string name) { this->name(std::move(name)); }

  int levelIndex() const { return levelIndex_; }  // position of the level, from 1
  bool isEnabled() const { return enabled_; }
  std::string schampionName() const { return {}; }  // none while the level is closed
  int state() const { return state_; }
  void state(int v) { state_ = v; }

  // In the corridor
  void setLevelIndex(int position, bool /*canLoadAvatars*/) { levelIndex_ = position; }
  void firstTimetInit() {}
  void updateChampionAvatarForFrameState(bool /*canLoadAvatars*/ = true) {}
  void setEnabled(bool enabled, bool /*withAnimation*/ = false) { enabled_ = enabled; }

  // Opened
  void open() {}
  void openChampionSetup(bool /*openActual*/) {}
  void openChampionScreen(int /*index*/) {}
  void openNextChampion() {}
  void back(Callback<> /*done*/ = nullptr) {}
  void close() {}
  void update() {}  // after progress has changed
  void reset() {}
  void completeAppearPool() {}
  void forceToState(int /*state*/, int /*phase*/) {}
  void checkPopupForApearCompleteHandler() {}

 private:
  int levelIndex_ = -1, state_ = STATE_FRAME;
  bool enabled_ = false;
};

}  // namespace quorbel
