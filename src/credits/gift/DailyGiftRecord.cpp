#include "credits/gift/DailyGiftRecord.h"

#include <algorithm>

#include "credits/gift/DailyRewardVO.h"
#include "device/Clock.h"
#include "shop/PurchaseManager.h"

namespace quorbel {

namespace {
constexpr const char *STATUS = "status", *DAY = "day", *OWED = "waiting", *NUMBER = "number", *DAYS = "days";
}

DailyGiftRecord::DailyGiftRecord() {
  store_.keepCopy();
  number_ = store_.load()[NUMBER].integer();
}

int DailyGiftRecord::owed() {
  return std::clamp(int(store_.load()[OWED].integer()), 0, DailyRewardVO::MAX_DAY);
}

int DailyGiftRecord::given() { return int(store_.load()[DAY].integer()); }

int DailyGiftRecord::reached(const std::string& user, int otherwise) {
  const Value days = store_.load()[DAYS];
  return days.has(user) ? int(days[user].integer()) : otherwise;
}

void DailyGiftRecord::owe(int day, const std::string& user) {
  number_ = std::max(number_ + 1, Clock::wall());  // never used before, even if this record was lost
  Value days = store_.load()[DAYS];
  days.set(user, day);
  store_.save(Value::Map{{OWED, day}, {NUMBER, number_}, {DAYS, days}});
}

// Each thing is noted with what it adds: should the game end in between, the rest follows, and nothing twice.
void DailyGiftRecord::give(int day, const std::vector<PurchasePtr>& gifts) {
  const std::string name = "day " + std::to_string(number_) + ", ";
  for (std::size_t i = 0; i < gifts.size(); ++i)
    PurchaseManager::instance().addGift(gifts[i], name + std::to_string(i));
  store_.save(Value::Map{{STATUS, DailyRewardVO::NEW_DAY}, {DAY, day}, {OWED, 0}});
}

}  // namespace quorbel
