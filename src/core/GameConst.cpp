#include "core/GameConst.h"

#include <algorithm>
#include <cstdint>
#include <limits>

#include "core/ContentRows.h"
#include "device/Log.h"

namespace quorbel {

namespace {
constexpr const char* KEYS[] = {GameConst::PARAM_COST_QUESTION,
                                GameConst::PARAM_COST_DEFY_C,
                                GameConst::PARAM_COST_DEFY_SC,
                                GameConst::PARAM_COST_DEFY_FRIEND,
                                GameConst::PARAM_COST_MISSION,
                                GameConst::PARAM_MISSION_AMOUNT_CREDITS,
                                GameConst::PARAM_MISSION_AMOUNT_FAILURES,
                                GameConst::PARAM_REWARD_QUESTION,
                                GameConst::PARAM_REWARD_DEFY_C,
                                GameConst::PARAM_REWARD_DEFY_SC,
                                GameConst::PARAM_REWARD_DEFY_FRIEND,
                                GameConst::PARAM_QUESTION_TIMER,
                                GameConst::PARAM_MULTIPLAYER_QUESTION_TIMER,
                                GameConst::PARAM_MULTIPLAYER_NB_QUESTIONS,
                                GameConst::PARAM_TIME_GAUGE,
                                GameConst::PARAM_MAX_GAUGE,
                                GameConst::PARAM_NB_FREE_QUESTION,
                                GameConst::PARAM_TEMPORARY_EXTENSION_TIME_LIMIT,
                                GameConst::PARAM_DEFAULT_OFFER_PRODUCT_ID};
}

GameConst& GameConst::init() {
  if (ContentRows::query) {
    ContentRows::query("SELECT name, value FROM Constants", {this, &GameConst::onRows},
                       {this, &GameConst::onError});
  }
  return *this;
}

const Value& GameConst::getValueFor(const std::string& name) const {
  static const Value none;
  const auto found = values_.find(name);
  return found == values_.end() ? none : found->second;
}

void GameConst::setConstants(const std::vector<Value>& rows) {
  constexpr std::int64_t most = std::numeric_limits<std::int32_t>::max();
  for (const auto& row : rows) {
    const std::string name = row["name"].text();
    const Value& value = row["value"];
    if (name == PARAM_DEFAULT_OFFER_PRODUCT_ID) {
      values_[name] = value;
    } else if (name == PARAM_TEMPORARY_EXTENSION_TIME_LIMIT) {
      values_[name] = std::max(value.number(), 0.0);
    } else {
      values_[name] = static_cast<long long>(std::clamp<std::int64_t>(value.integer(), 0, most));
    }
  }
}

void GameConst::onRows(const std::vector<Value>& rows) {
  setConstants(rows);
  for (const char* key : KEYS) {
    if (getValueFor(key).isNull()) logLine(std::string("[GAME_CONST], missing in the content, ") + key);
  }
  dispatchEvent("complete");
}

void GameConst::onError(const SqlError& error) {
  logLine("[GAME_CONST]errorHandler, " + std::to_string(error.id) + ", " + error.message);
  dispatchEvent("error", error);
}

}  // namespace quorbel
