#pragma once

#include <array>

#include "levels/level/MapChampion.h"
#include "levels/map/CorridorEnd.h"
#include "levels/map/CorridorFader.h"
#include "levels/map/CorridorWall.h"
#include "levels/map/FingerPull.h"

namespace quorbel {

// The map's corridor, which follows the player's finger. Through the niches of its wall one sees a page for
// each level, counted from 0, and a last page behind them. "tap" is raised when the player has tapped the
// champion in the middle and the corridor stands still. Only two pages exist at a time: the one in the middle
// and a neighbour.
class Corridor : public Sprite {
 public:
  static constexpr const char* TAP = "tap";
  Corridor(int levels, ClockPtr motion);

  // `open` holds 0 for each page that is closed. It belongs to the caller and is read again whenever the
  // corridor moves. `bright` is the number of pages that lie before the dark part.
  void pages(const std::vector<int>* open, int bright);
  void bright(int pages);  // only changes the number of bright pages
  bool isOpen(int page) const;

  int page() const { return page_; }
  int pagesCount() const { return plan_.pages; }  // the last page counts once it can be reached
  bool isLevel(int page) const { return page < levels_; }
  void goTo(int page);
  void slideTo(int page, double seconds, double delay = 0, Callback<> done = nullptr);
  void takesTouches(bool v);
  // Stops following the finger and slides to the nearest page.
  void slip();
  void refresh();  // updates what both pages show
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
  double scroll_ = 0, held_ = 0;  // held_ is the scroll where the finger came down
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
