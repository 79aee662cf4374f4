#pragma once

#include "player/avatar/ListedAvatars.h"
#include "social/ranking/Podium.h"
#include "stage/ListView.h"

namespace quorbel {

class RankItemRenderer;

// The scrolling list of the ranking: the podium, then a row for each player. If only a few have played, rows
// for the next, free places follow. The list shows the podium first and then scrolls to the player's own row,
// where it stays when another ranking is chosen. If nobody has played, the podium grows.
class RankingList : public ListView {
 public:
  explicit RankingList(double height);
  void await();  // sends the rows away until the next ranking comes; the podium stays as it is
  void show(const std::vector<RankVO>& ranking);
  // Lets the podium grow until only a notice of that height has room below it. Returns the podium's height.
  double makeRoom(double notice);
  double podiumHeight() const { return podium_->height(); }
  void dispose() override;

 protected:
  void build() override;

 private:
  // The ranking that was shown until now.
  struct Former {
    Views rows;
    std::vector<std::string> people;  // by place
    double scrolled;
    bool podiumWasGone;
  };

  Former takeFormer();
  void bringRows(Former& former, const std::array<double, Podium::PLACES>& figures, double resized);
  void sendOff(const Former& former);  // its rows slide out to the left
  double scrollToPlayer(const std::vector<RankVO>& ranking) const;
  bool podiumIsGone() const { return verticalScrollPosition() >= podiumHeight(); }
  double resize(double podium);  // to that height; returns the seconds until rows may come
  void showFreeRanks(int taken, double delay);
  void coverFreeRanks();
  void sendOffFreeRanks();

  double height_;
  std::shared_ptr<Podium> podium_;
  TweenPtr resizing_;  // changes the podium's height
  std::vector<std::shared_ptr<RankItemRenderer>> free_;
  ListedAvatars faces_;
  std::vector<std::string> people_;  // the players' ids, by place
};

}  // namespace quorbel
