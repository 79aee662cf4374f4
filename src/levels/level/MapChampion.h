#pragma once

#include <string>

#include "levels/level/LevelIcons.h"
#include "levels/level/LevelSeat.h"
#include "ui/CostView.h"

namespace quorbel {

class OpenChampionScreenFlow;
class PopupQueue;

// The page of one level: its super champion seated in the corridor; opened, the ring of its champions; with a
// champion selected, his question slots. Whoever shows it moves it between its states and hears what the
// player wants: "CHANGE_STATE", "closeChampionEvent", "startQuestionGameEvent", "openNewChampionComplete".
// Where it stands is its state; what it is in the middle of, its step. Any step can be cut short by reset()
// and forceToState().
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
  void refuse();                                        // to open: it is closed

  void beckon() { seat_->beckon(*clock_); }  // he waits for a tap
  void award(bool now);                      // the rosette of a won level comes now, or later

  // Opened. In transition the page takes no touches and back() does nothing.
  void open();
  void openChampionSetup(bool openActual);  // right after open(): what follows once the icons are there
  void openChampionScreen(int index);
  void openNextChampion();  // after a won duel: the next one is unlocked before the player's eyes
  void back();
  void close();
  void update();  // after progress has changed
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
    RESTS,      // and answers touches
    ANNOUNCES,  // the same, but the champion's mission follows once its popup has closed
    MOVES,      // from one state to another, until the icons have arrived
    UNLOCKS     // the next champion: out of the beaten one's state, into the ring, and his padlock falls
  };
  static constexpr double WALLPAPER_ZOOM = 1.92;  // when opened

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

  // Side roads: MapChampionUnlock.cpp
  void showRingBeforeUnlock();
  void unlockNext();
  void endUnlock(int champion);  // -1: there was nobody left
  void putRing();                // at once
  void forceChampion(int phase);

  int levelIndex_ = -1, state_ = STATE_FRAME, selected_ = -1;
  bool enabled_ = false;
  Step step_ = Step::RESTS;
  bool updateWaits_ = false;   // until the icons have arrived
  Callback<> afterAppearing_;  // the next part of a longer step
  LevelPtr level_;
  ClockPtr clock_ = make<AnimationClock>();  // of all its motion
  std::shared_ptr<LevelRing> ring_;
  std::shared_ptr<LevelSeat> seat_;
  std::shared_ptr<CostView> cost_;
  std::shared_ptr<LevelTouches> touches_;
  std::shared_ptr<LevelIcons> icons_;
  std::shared_ptr<TutorialMapChampionController> tutorial_;
  std::shared_ptr<OpenChampionScreenFlow> flow_;
};

}  // namespace quorbel
