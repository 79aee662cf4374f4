#pragma once

#include "core/Core.h"
#include "levels/LevelUtils.h"
#include "levels/map/Corridor.h"
#include "levels/map/MapBackButton.h"
#include "levels/map/MapState.h"
#include "tutorial/TutorialMapScreenController.h"

namespace quorbel {

// The ways between the corridor and an open level, and from one level to the next. One thing happens at a
// time; all of it runs on the map's clock, and reset() ends it wherever it is.
class MapRoad : public Core {
 public:
  MapRoad(std::shared_ptr<Corridor> corridor, std::shared_ptr<MapBackButton> back, ClockPtr motion)
      : corridor_(std::move(corridor)), back_(std::move(back)), motion_(std::move(motion)) {}

  Callback<bool> wallSeen;  // before an open level nobody needs its large pictures

  MapState state() const { return state_; }
  TutorialMapScreenController& tutorial() { return *tutorial_; }
  void readPages();        // from the progress
  int actualPage() const;  // where the player goes on

  // The page in the middle; false when there is none or it is closed.
  bool openLevel(bool openActual = false);
  void openActualLevel();  // a moment later, by itself
  void openNextChampion();
  void closeLevel(bool toNextLevel = false);
  void slideTo(int page, double delay);  // out of an open level too
  bool canOpenNextLevel() const;         // the level behind this one is still closed on the map
  void reset();                          // the corridor, with nothing going on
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
