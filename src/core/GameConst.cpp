#include "core/GameConst.h"

#include <algorithm>
#include <cstdint>
#include <limits>

#include "core/ContentRows.h"
#include "core/gameConstKeys.h"
#include "device/Log.h"

namespace quorbel {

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
  for (const char* key : GAME_CONST_KEYS) {
    if (getValueFor(key).isNull()) logLine(std::string("[GAME_CONST], missing in the content, ") + key);
  }
  dispatchEvent("complete");
}

void GameConst::onError(const SqlError& error) {
  logLine("[GAME_CONST]errorHandler, " + std::to_string(error.id) + ", " + error.message);
  dispatchEvent("error", error);
}

}  // namespace quorbel
