#pragma once

#include <vector>

#include "core/AbstractModel.h"
#include "device/Value.h"
#include "social/ranking/RankVO.h"

namespace quorbel {

// The server's ranking of the best players: by coins or armchairs, for today, this week or all time.
class RankingModel : public AbstractModel {
 public:
  static constexpr int SORT_BY_CHAIRS = 0, SORT_BY_COINS = 1;
  static constexpr int TP_TODAY = 0, TP_THIS_WEEK = 1, TP_ALL_TIME = 2;
  static constexpr const char *EVENT_UPDATE_SUCCESS = "event_ranking_update_success",
                              *EVENT_UPDATE_ERROR = "event_ranking_update_error";

  void setupSort(int sort = -1, int timePeriod = -1);  // chooses and loads a ranking; -1: as before
  void cancel();                                       // ignores the answer that is still to come
  const std::vector<RankVO>& list() const { return list_; }

 private:
  void onReply(const Value& reply);

  int sort_ = SORT_BY_CHAIRS, timePeriod_ = TP_TODAY, request_ = -1, asked_ = 0;
  std::vector<RankVO> list_;
};

}  // namespace quorbel
