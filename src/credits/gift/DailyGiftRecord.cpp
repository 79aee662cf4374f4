#include "credits/gift/DailyGiftRecord.h"

#include <algorithm>

#include "core/DateUtils.h"
#include "credits/gift/DailyRewardVO.h"
#include "shop/PurchaseManager.h"

namespace quorbel {

namespace {
constexpr const char *STATUS = "status", *DAY = "day", *OWED = "waiting", *DAYS = "days";
// The device's date when the latest gift became due, and who has asked for one since then.
constexpr const char *DATE = "date", *ASKED = "asked";
}  // namespace

DailyGiftRecord::DailyGiftRecord() { store_.keepCopy(); }

int DailyGiftRecord::owed() {
  return std::clamp(int(store_.load()[OWED].integer()), 0, DailyRewardVO::MAX_DAY);
}

int DailyGiftRecord::given() { return int(store_.load()[DAY].integer()); }

int DailyGiftRecord::reached(const std::string& user, int otherwise) {
  const Value days = store_.load()[DAYS];
  return days.has(user) ? int(days[user].integer()) : otherwise;
}

// Who has asked since the latest gift hears of a new day only if one has begun after it. For others the date
// decides. It needn't be right, only another one, so a clock that was changed costs nobody his gifts.
bool DailyGiftRecord::isNewHere(const std::string& user) {
  const Value stored = store_.load();
  Value asked = stored[ASKED];
  if (asked.has(user) || stored[DATE].text() != DateUtils::today()) return true;
  asked.set(user, true);
  store_.save(Value::Map{{ASKED, asked}});
  return false;
}

void DailyGiftRecord::owe(int day, const std::string& user) {
  Value days = store_.load()[DAYS];
  days.set(user, day);
  store_.save(
      Value::Map{{OWED, day}, {DAYS, days}, {DATE, DateUtils::today()}, {ASKED, Value::Map{{user, true}}}});
}

void DailyGiftRecord::give(int day, const std::vector<PurchasePtr>& gifts) {
  for (const auto& gift : gifts) PurchaseManager::instance().addLocal(gift);
  store_.save(Value::Map{{STATUS, DailyRewardVO::NEW_DAY}, {DAY, day}, {OWED, 0}});
}

}  // namespace quorbel
