#pragma once

#include "core/Core.h"
#include "levels/LevelUtils.h"
#include "levels/map/Corridor.h"
#include "levels/map/MapBackButton.h"
#include "levels/map/MapState.h"
#include "tutorial/TutorialMapScreenController.h"

namespace quorbel {

// Leads the player from the map's corridor into a level and back, and from one level to the next. It does one
// of these at a time, and reset() ends whatever it is doing.
class MapRoad : public Core {
 public:
  MapRoad(std::shared_ptr<Corridor> corridor, std::shared_ptr<MapBackButton> back, ClockPtr motion)
      : corridor_(std::move(corridor)), back_(std::move(back)), motion_(std::move(motion)) {}

  // Told whether the corridor's wall can be seen: in an open level its large pictures aren't needed.
  Callback<bool> wallSeen;

  MapState state() const { return state_; }
  TutorialMapScreenController& tutorial() { return *tutorial_; }
  void readPages();        // finds out from the player's progress which pages are open
  int actualPage() const;  // where the player goes on

  // Opens the level in the middle of the corridor. Returns false when there is none or it is closed. With
  // `openActual` it goes on to the champion who is to be played next.
  bool openLevel(bool openActual = false);
  void openActualLevel();  // the same a moment later, without a tap
  void openNextChampion();
  void closeLevel(bool toNextLevel = false);
  void slideTo(int page, double delay);  // leaves an open level first
  bool canOpenNextLevel() const;         // the map still shows the next level closed
  void reset();                          // shows the corridor, with nothing going on
  void forceToState(int levelState, int phase);

 protected:
  void build() override;

 private:
  void linkTutorial();
  void enter(MapState state);
  void listenTo(MapChampion& level);
  void onStartGame(const Event& event);
  void onActualStaysClosed();
  // When a level has closed: MapRoadNextLevel.cpp
  void onClosed(bool toNextLevel);
  void slideToNextLevel();
  void unlock();
  void backToCorridor();
  void askForRating(int page);

  MapState state_ = MapState::CORRIDOR;
  LevelUtils pages_;
  std::shared_ptr<Corridor> corridor_;
  std::shared_ptr<MapBackButton> back_;
  ClockPtr motion_;
  std::shared_ptr<TutorialMapScreenController> tutorial_;
};

}  // namespace quorbel
