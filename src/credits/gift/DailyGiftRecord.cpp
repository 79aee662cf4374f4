#include "credits/gift/DailyGiftRecord.h"

#include <algorithm>

#include "credits/gift/DailyRewardVO.h"
#include "shop/PurchaseManager.h"

namespace quorbel {

namespace {
constexpr const char *STATUS = "status", *DAY = "day", *OWED = "waiting", *DAYS = "days";
}

DailyGiftRecord::DailyGiftRecord() { store_.keepCopy(); }

int DailyGiftRecord::owed() {
  return std::clamp(int(store_.load()[OWED].integer()), 0, DailyRewardVO::MAX_DAY);
}

int DailyGiftRecord::given() { return int(store_.load()[DAY].integer()); }

int DailyGiftRecord::reached(const std::string& user, int otherwise) {
  const Value days = store_.load()[DAYS];
  return days.has(user) ? int(days[user].integer()) : otherwise;
}

void DailyGiftRecord::owe(int day, const std::string& user) {
  Value days = store_.load()[DAYS];
  days.set(user, day);
  store_.save(Value::Map{{OWED, day}, {DAYS, days}});
}

void DailyGiftRecord::give(int day, const std::vector<PurchasePtr>& gifts) {
  for (const auto& gift : gifts) PurchaseManager::instance().addLocal(gift);
  store_.save(Value::Map{{STATUS, DailyRewardVO::NEW_DAY}, {DAY, day}, {OWED, 0}});
}

}  // namespace quorbel
