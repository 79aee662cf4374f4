#pragma once

#include <string>

#include "levels/level/LevelIcons.h"
#include "levels/level/LevelSeat.h"
#include "ui/CostView.h"

namespace quorbel {

class OpenChampionScreenFlow;
class PopupQueue;

// The page of one level on the map. It is in one of three states: in the corridor it shows the seated super
// champion (STATE_FRAME), opened the ring of champions (STATE_SUPER_CHAMPION), and then the question slots of
// a selected champion (STATE_CHAMPION). While it changes its state or is busy otherwise, it is in a step;
// reset() and forceToState() can cut short any step. Its events tell the map what the player wants.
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
  std::string schampionName() const;                  // empty while the level is closed
  int selectedChampion() const { return selected_; }  // -1: none yet
  std::shared_ptr<MapAvatarIcon> selectedChampionIcon() const;
  int state() const { return state_; }
  void state(int v);

  // In the corridor
  void setLevelIndex(int position, bool canLoadAvatars);
  void firstTimetInit() { ring_->background->firstTimetInit(); }
  void updateChampionAvatarForFrameState(bool canLoadAvatars = true);
  void setEnabled(bool enabled, bool withAnimation = false);
  void hold(bool held) { seat_->hold(*clock_, held); }  // the champion gives way under a finger
  void refuse();                                        // tells the player that the level is closed

  void beckon() { seat_->beckon(*clock_); }  // the champion hops to be tapped
  void award(bool now);  // lets the rosette of a won level fall into place, or hides it until then

  // For the opened level. While inTransition() it takes no touches, and back() does nothing.
  void open();
  // Called right after open(), for what follows once the icons are there (see OpenChampionScreenFlow).
  void openChampionSetup(bool openActual);
  void openChampionScreen(int index);
  // Goes back to the ring after a won duel and unlocks the next champion before the player's eyes.
  void openNextChampion();
  void back();
  void close();
  void update();  // called when the player's progress has changed
  void reset();
  void completeAppearPool();
  void forceToState(int state, int phase);
  void checkPopupForApearCompleteHandler();
  bool inTransition() const { return step_ == Step::MOVES || step_ == Step::UNLOCKS; }
  TutorialMapChampionController& tutorial() { return *tutorial_; }

 protected:
  void build() override;

 private:
  enum class Step {
    RESTS,      // nothing moves, and touches are answered
    ANNOUNCES,  // the same, while a popup announces the champion's mission
    MOVES,      // the state changes, until the icons have arrived
    UNLOCKS     // the page goes back to the ring, where the next champion loses his padlock
  };
  static constexpr double WALLPAPER_ZOOM = 1.92;  // when the level is open

  static PopupQueue& popupQueue();  // one for the whole map
  void addedToStageHandler();
  void removedFromStageHandler();

  // Opened
  void prepareIcons();
  void showChampionIcons();
  void updateCostView();
  void refresh();
  void onAppearComplete();
  void whenIconsAreThere(Callback<> next);
  void endMove();
  void stopEverything();
  bool tutorialSpeaks(const char* step);

  // From one state to the next and back: MapChampionSteps.cpp
  void onSuperChampionShown();
  void onZoomedIn();
  void showChampionContent();  // the slots of the one selected, or his mission
  bool isGuarded();
  void showMissionButton();
  void leaveChampion(Callback<> done);
  void leaveSuperChampion();
  void onClosed();
  std::vector<std::shared_ptr<BaseButton>> others() const;  // the champions but the selected one

  // Unlocking a champion, and what the tutorial needs: MapChampionUnlock.cpp
  void showRingBeforeUnlock();
  void unlockNext();
  void endUnlock(int champion);  // -1: there was nobody to unlock
  void putRing();                // shows the ring without any motion
  void forceChampion(int phase);

  int levelIndex_ = -1, state_ = STATE_FRAME, selected_ = -1;
  bool enabled_ = false;
  Step step_ = Step::RESTS;
  bool updateWaits_ = false;   // update() was called while the icons were still arriving
  Callback<> afterAppearing_;  // called when the icons have arrived
  LevelPtr level_;
  ClockPtr clock_ = make<AnimationClock>();  // moves everything on the page
  std::shared_ptr<LevelRing> ring_;
  std::shared_ptr<LevelSeat> seat_;
  std::shared_ptr<CostView> cost_;
  std::shared_ptr<LevelTouches> touches_;
  std::shared_ptr<LevelIcons> icons_;
  std::shared_ptr<TutorialMapChampionController> tutorial_;
  std::shared_ptr<OpenChampionScreenFlow> flow_;
};

}  // namespace quorbel
