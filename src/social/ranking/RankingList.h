#pragma once

#include "player/avatar/ListedAvatars.h"
#include "social/ranking/Podium.h"
#include "stage/ListView.h"

namespace quorbel {

// The ranking to scroll through: the podium, then everybody's row. Where only a few have played the next
// places follow, still free.
class RankingList : public ListView {
 public:
  RankingList(const std::vector<RankVO>& ranking, double height);  // not of nobody
  void dispose() override;

 protected:
  void build() override;

 private:
  void showFreeRanks();

  std::vector<RankVO> ranking_;
  double height_, podiumHeight_;
  ListedAvatars faces_;
};

}  // namespace quorbel
