#pragma once

#include <map>
#include <string>
#include <vector>

#include "device/Database.h"
#include "device/EventDispatcher.h"
#include "device/Value.h"

namespace quorbel {

// The numbers that balance the game: costs, rewards, countdowns, sizes of the credits gauge. They come from
// the content database, and the code has no defaults for them. Raises "complete" after each read, or "error"
// with an SqlError.
class GameConst : public EventDispatcher {
 public:
  static constexpr const char *PARAM_COST_QUESTION = "PARAM_COST_QUESTION",
                              *PARAM_COST_DEFY_C = "PARAM_COST_DEFY_C",
                              *PARAM_COST_DEFY_SC = "PARAM_COST_DEFY_SC",
                              *PARAM_COST_DEFY_FRIEND = "PARAM_COST_DEFY_FRIEND",
                              *PARAM_COST_MISSION = "PARAM_COST_MISSION",
                              *PARAM_MISSION_AMOUNT_CREDITS = "PARAM_MISSION_AMOUNT_CREDITS",
                              *PARAM_MISSION_AMOUNT_FAILURES = "PARAM_MISSION_AMOUNT_FAILURES",
                              *PARAM_REWARD_QUESTION = "PARAM_REWARD_QUESTION",
                              *PARAM_REWARD_DEFY_C = "PARAM_REWARD_DEFY_C",
                              *PARAM_REWARD_DEFY_SC = "PARAM_REWARD_DEFY_SC",
                              *PARAM_REWARD_DEFY_FRIEND = "PARAM_REWARD_DEFY_FRIEND",
                              *PARAM_QUESTION_TIMER = "PARAM_QUESTION_TIMER",
                              *PARAM_MULTIPLAYER_QUESTION_TIMER = "PARAM_MULTIPLAYER_QUESTION_TIMER",
                              *PARAM_MULTIPLAYER_NB_QUESTIONS = "PARAM_MULTIPLAYER_NB_QUESTIONS",
                              *PARAM_TIME_GAUGE = "PARAM_TIME_GAUGE", *PARAM_MAX_GAUGE = "PARAM_MAX_GAUGE",
                              *PARAM_NB_FREE_QUESTION = "PARAM_NB_FREE_QUESTION",
                              *PARAM_TEMPORARY_EXTENSION_TIME_LIMIT = "PARAM_TEMPORARY_EXTENSION_TIME_LIMIT",
                              *PARAM_DEFAULT_OFFER_PRODUCT_ID = "PARAM_DEFAULT_OFFER_PRODUCT_ID";

  GameConst& init();                                        // begins to read; the result comes as an event
  const Value& getValueFor(const std::string& name) const;  // null if it was never read
  // Each row is a map of `name` and `value`. Constants without a row stay as they are.
  void setConstants(const std::vector<Value>& rows);

 private:
  void onRows(const std::vector<Value>& rows);
  void onError(const SqlError& error);

  std::map<std::string, Value> values_;
};

}  // namespace quorbel
