#pragma once

#include <string>

#include "levels/Level.h"
#include "levels/level/LevelRing.h"
#include "levels/level/LevelSeat.h"
#include "levels/level/LevelTouches.h"
#include "ui/CostView.h"

namespace quorbel {

class OpenChampionScreenFlow;
class PopupQueue;

// The page of one level: its super champion seated in the corridor; opened, the ring of its champions; with a
// champion selected, his question slots. Whoever shows it moves it between its states and hears what the
// player wants: "CHANGE_STATE", "closeChampionEvent", "startQuestionGameEvent", "openNewChampionComplete".
// Any step can be cut short by reset() and forceToState().
class MapChampion : public Sprite {
 public:
  static constexpr int STATE_FRAME = 0, STATE_SUPER_CHAMPION = 1, STATE_CHAMPION = 2;
  static constexpr const char *CHANGE = "change", *CHANGE_STATE = "CHANGE_STATE",
                              *CLOSE_CHAMPION_EVENT = "closeChampionEvent",
                              *OPEN_NEW_CHAMPION_ANIMATION_COMPLETE = "openNewChampionComplete",
                              *AT_REST = "atRest";  // a step is over and all icons have arrived
  explicit MapChampion(std::string name);

  int levelIndex() const { return levelIndex_; }  // position of the level, from 1
  bool isEnabled() const { return enabled_; }
  std::string schampionName() const;                  // none while the level is closed
  int selectedChampion() const { return selected_; }  // -1: nobody yet
  std::shared_ptr<MapAvatarIcon> selectedChampionIcon() const;
  int state() const { return state_; }
  void state(int v);

  // In the corridor
  void setLevelIndex(int position, bool canLoadAvatars);
  void firstTimetInit() { ring_->background->firstTimetInit(); }
  void updateChampionAvatarForFrameState(bool canLoadAvatars = true);
  void setEnabled(bool enabled, bool withAnimation = false);
  void hold(bool held) { seat_->hold(*clock_, held); }  // under a finger

  void beckon() { seat_->beckon(*clock_); }  // he waits for a tap
  void award(bool now);                      // the rosette of a won level comes now, or later

  // Opened. During a step the page takes no touches and back() does nothing.
  void open();
  void openChampionSetup(bool openActual);  // right after open(): what follows once the icons are there
  void openChampionScreen(int index);
  void openNextChampion();  // after a won duel: the next one is unlocked before the player's eyes
  void back(Callback<> done = nullptr);
  void close();
  void update();  // after progress has changed
  void reset();
  void completeAppearPool();
  void forceToState(int state, int phase);
  void checkPopupForApearCompleteHandler();
  bool inTransition() const { return inTransition_; }
  TutorialMapChampionController& tutorial() { return *tutorial_; }

 protected:
  void build() override;

 private:
  static constexpr int SUPER = 6;                                      // comes after the six champions
  static constexpr double WALLPAPER_ZOOM = 1.92, BEFORE_ICONS = 0.15;  // seconds
  static constexpr const char *RING = "showChampionIcons", *SLOTS = "showQuestionIcons";  // what pops in
  using Icons = std::vector<std::shared_ptr<BaseButton>>;

  static PopupQueue& popupQueue();  // one for the whole map

  // What it shows of the player's progress: MapChampionIcons.cpp
  void prepareIcons();
  void showChampionIcons();
  void showChampionContent(double delay);  // the slots of the one selected, or his mission
  bool isGuarded();
  void showQuestionIcons(double delay);
  void lightSlots(const std::vector<int>& points);
  void showMissionButton(double delay);
  void updateCostView();
  void releaseAvatars();

  // Its moves: MapChampionSteps.cpp
  void onSuperChampionShown();
  Icons others() const;  // the champions but the selected one
  void onZoomedIn();
  void leaveSuperChampion();
  void onClosed();

  void addedToStageHandler();
  void removedFromStageHandler();
  void endStep();  // touches count again once the icons have arrived
  void whenIconsAreThere(Callback<> next);
  void onAppearComplete();
  bool tutorialSpeaks(const char* step);
  void stopEverything();

  // Side roads: MapChampionUnlock.cpp
  void showRingBeforeUnlock();
  void unlockNext();
  void endUnlock(int champion);  // -1: there was nobody left
  void putRing();                // at once
  void forceChampion(int phase);

  int levelIndex_ = -1, state_ = STATE_FRAME, selected_ = -1;
  bool enabled_ = false, inTransition_ = false, updateWaits_ = false;
  bool lightComesOn_ = false, unlocksChampion_ = false, announcesMission_ = false;
  LevelPtr level_;
  ClockPtr clock_ = make<AnimationClock>();  // of all its motion
  std::shared_ptr<LevelRing> ring_;
  std::shared_ptr<LevelSeat> seat_;
  std::shared_ptr<CostView> cost_;
  std::shared_ptr<LevelTouches> touches_;
  std::shared_ptr<TutorialMapChampionController> tutorial_;
  std::shared_ptr<OpenChampionScreenFlow> flow_;
  Callback<> afterAppearing_;  // the next part of a longer step
};

}  // namespace quorbel
