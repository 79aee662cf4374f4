#pragma once

#include "player/avatar/ListedAvatars.h"
#include "social/ranking/Podium.h"
#include "stage/ListView.h"

namespace quorbel {

class RankItemRenderer;

// The ranking to scroll through: the podium, then everybody's row. Where only a few have played the next
// places follow, still free; at first all are. After a look at the podium it goes on to the player's row.
class RankingList : public ListView {
 public:
  explicit RankingList(double height);
  void await();  // another ranking: the podium stays as it is until then
  void show(const std::vector<RankVO>& ranking);
  double makeRoom(double notice);  // that nobody has a place yet; it may begin there
  double podiumHeight() const { return podium_->height(); }
  void dispose() override;

 protected:
  void build() override;

 private:
  void seek(int row);
  void showFreeRanks(int taken, double bottom);
  void hideFreeRanks();

  double height_;
  std::shared_ptr<Podium> podium_;
  std::vector<std::shared_ptr<RankItemRenderer>> free_;
  ListedAvatars faces_;
};

}  // namespace quorbel
