#pragma once

#include "player/avatar/ListedAvatars.h"
#include "social/ranking/Podium.h"
#include "stage/ListView.h"

namespace quorbel {

class RankItemRenderer;

// The ranking to scroll through: the podium, then everybody's row. Where only a few have played the next
// places follow, still free. After a look at the podium it goes on to the player's row; the next ranking
// begins there. With nobody in it the podium has all the room that isn't needed to say so.
class RankingList : public ListView {
 public:
  explicit RankingList(double height);
  void await();  // another ranking: the podium stays as it is until then
  void show(const std::vector<RankVO>& ranking);
  double makeRoom(double notice);  // for an empty list's notice of that height; returns the podium's
  double podiumHeight() const { return podium_->height(); }
  void dispose() override;

 protected:
  void build() override;

 private:
  // What was shown until now.
  struct Former {
    Views rows;
    std::vector<std::string> people;  // by place
    double scrolled;
    bool podiumWasGone;
  };

  Former takeFormer();
  void bringRows(Former& former, const std::array<double, Podium::PLACES>& figures, double resized);
  void sendOff(const Former& former);  // to the left
  double scrollToPlayer(const std::vector<RankVO>& ranking) const;
  bool podiumIsGone() const { return verticalScrollPosition() >= podiumHeight(); }
  double resize(double podium);  // returns the seconds until rows may follow
  void showFreeRanks(int taken, double delay);
  void coverFreeRanks();
  void sendOffFreeRanks();

  double height_;
  std::shared_ptr<Podium> podium_;
  TweenPtr resizing_;  // of the podium
  std::vector<std::shared_ptr<RankItemRenderer>> free_;
  ListedAvatars faces_;
  std::vector<std::string> people_;  // by place: who keeps his stands still when another ranking comes
};

}  // namespace quorbel
