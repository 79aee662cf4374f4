/*
 * Asks the server for one ranking at a time and turns its answer into RankVO rows. setupSort()
 * empties the list and drops the earlier request before it sends the next. The outcome is told by
 * one of two events; after an error the list is still empty.
 */
#include "social/ranking/RankingModel.h"

#include "core/Logger.h"
#include "core/TextUtils.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

namespace {
constexpr const char* NOBODY = "unknown";
}

void RankingModel::setupSort(int sort, int timePeriod) {
  if (sort >= 0) sort_ = sort;
  if (timePeriod >= 0) timePeriod_ = timePeriod;
  list_.clear();
  cancel();
  // asked_ is copied after cancel() has counted it up: if the first choice had 3 and the next has
  // 4, a late answer to the first is dropped.
  const auto onAnswer = [this, asked = asked_](const Value& reply) {
    if (asked == asked_) onReply(reply);
  };
  auto& services = Services::getInstance();
  request_ = services.apiWithTokenRequest(ApiEnum::MULTIPLAYER_RANKING,
                                          Value::Map{{"sort", sort_}, {"time_period", timePeriod_}}, "GET",
                                          services.aboutPlayer({this, onAnswer}));
}

void RankingModel::cancel() {
  ++asked_;  // the user may still have to come before the request
  if (request_ >= 0) Services::getInstance().removeRequest(request_);
  request_ = -1;
}

void RankingModel::onReply(const Value& reply) {
  request_ = -1;
  if (reply.has("error")) {
    Logger::logToFile("[RankingViewModel]", "ERROR :", reply.json());
    return dispatchEvent(EVENT_UPDATE_ERROR);
  }
  const std::string self = Services::getInstance().userID();
  for (const auto& row : reply["data"].list()) {
    const std::string name = row["name"].text(), id = row["user_id"].text();
    // A name that removeWhitepaces() leaves empty becomes NOBODY; any other stays as it was sent.
    list_.push_back({.userID = id,
                     .name = TextUtils::removeWhitepaces(name).empty() ? NOBODY : name,
                     .avatar = row["avatar"].text(),
                     .rank = int(row["rank"].integer()),
                     .score = row["score"].number(),
                     .isPlayer = id == self,
                     .countsCoins = sort_ == SORT_BY_COINS});
  }
  dispatchEvent(EVENT_UPDATE_SUCCESS);
}

}  // namespace quorbel
