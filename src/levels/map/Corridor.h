#pragma once

#include <array>

#include "levels/level/MapChampion.h"
#include "levels/map/CorridorEnd.h"
#include "levels/map/CorridorFader.h"
#include "levels/map/CorridorWall.h"
#include "levels/map/FingerPull.h"

namespace quorbel {

// The corridor that follows the finger: one page for each level, seen through the niches of the wall, and a
// last one behind them. Pages count from 0. Raises "tap" when the player taps the champion in the middle and
// the corridor stands still. Two views of levels are enough: the page in the middle and the one beside it.
class Corridor : public Sprite {
 public:
  static constexpr const char* TAP = "tap";
  Corridor(int levels, ClockPtr motion);

  // 0 for each page that is closed: the owner's own list, which is read whenever the corridor moves.
  void pages(const std::vector<int>* open, int bright);
  void bright(int pages);  // so many lie before the dark
  bool isOpen(int page) const;

  int page() const { return page_; }
  int pagesCount() const { return plan_.pages; }  // with the last one, once it can be reached
  bool isLevel(int page) const { return page < levels_; }
  void goTo(int page);
  void slideTo(int page, double seconds, double delay = 0, Callback<> done = nullptr);
  void takesTouches(bool v);
  void slip();     // out of the finger that holds it, to the nearest page
  void refresh();  // what the page in the middle and its neighbour show
  void showNames();

  MapChampion& current() { return *views_[0]; }
  MapChampion& neighbour() { return *views_[1]; }
  const std::array<std::shared_ptr<MapChampion>, 2>& views() const { return views_; }
  const std::shared_ptr<CorridorWall>& wall() const { return wall_; }

 protected:
  void build() override;

 private:
  void page(int v);
  void scroll(double at);
  void show(std::size_t view, int page, double x);
  void onTouch(const Touch& touch);
  void hold(bool held);
  void letGo(const Touch& touch);
  void showName(std::size_t view);
  void loadAvatars();

  int levels_, page_ = 0, bright_ = 0;
  double scroll_ = 0, held_ = 0;  // where it was touched
  CorridorPlan plan_;
  const std::vector<int>* open_ = nullptr;
  ClockPtr motion_;
  TweenPtr slide_;
  FingerPull finger_;
  bool pulled_ = false, isHeld_ = false, canLoadAvatars_ = true;
  std::array<std::shared_ptr<MapChampion>, 2> views_;
  std::shared_ptr<CorridorWall> wall_;
  std::shared_ptr<CorridorEnd> end_;
  std::shared_ptr<CorridorFader> fader_;
};

}  // namespace quorbel
