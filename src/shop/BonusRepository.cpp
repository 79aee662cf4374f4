#include "shop/BonusRepository.h"

#include <algorithm>

#include "device/Clock.h"
#include "device/contains.h"
#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr const char *GRANTED = "granted", *SPENT = "spent";
constexpr std::size_t MOST = 1000;  // purchases are told again after days, not after years

constexpr std::int64_t LARGEST = 1'000'000'000;  // what is held can grow by as much again

// The server's names, by type.
constexpr const char* COUNTS[] = {"credits", "theme_choose", "play_after_the_champion"};

bool isBlank(const Value& purchases, const std::string& count) {
  return !purchases["has_purchases"].truthy() && !purchases[count + "_update"].truthy() &&
         purchases[count].integer(-1) == 0;
}

}  // namespace

void BonusRepository::load() {
  store_.keepCopy(key_);
  const Value stored = store_.load(key_);
  held_ = Value::Map();
  bool isOld = false;
  for (int type = 0; type < BonusEnum::COUNT; ++type) {
    const std::string name = std::to_string(type);
    const Value& entry = stored[name];
    isOld |= entry.isNumber();
    held_.set(name, entry.isMap() ? entry : Value::Map{{"value", entry.integer()}, {"date", 0}});
  }
  held_.set(SPENT, stored[SPENT]);
  granted_ = stored[GRANTED].list();
  if (isOld) save();
}

Value BonusRepository::toValue() const {
  Value record = held_;
  if (!granted_.empty()) record.set(GRANTED, granted_);
  return record;
}

bool BonusRepository::save() {
  const Value record = toValue(), stored = store_.load(key_);
  const auto isStored = [&](const auto& field) { return stored[field.first] == field.second; };
  if (!isKept_ || !std::ranges::all_of(record.map(), isStored)) isKept_ = store_.save(record, key_);
  return isKept_;
}

// Purchases stay known: the store may still tell them again.
void BonusRepository::reinit() {
  for (int type = 0; type < BonusEnum::COUNT; ++type)
    held_.set(std::to_string(type), Value::Map{{"value", 0}, {"date", 0}});
  save();
}

void BonusRepository::set(int type, int value) {
  held_.set(std::to_string(type), Value::Map{{"value", value}, {"date", Clock::wall()}});
}

int BonusRepository::getValueFor(int type) const {
  return int(std::clamp<std::int64_t>(getObjectFor(type)["value"].integer(), 0, LARGEST));
}

void BonusRepository::setValuetFor(int type, int value) {
  if (value != getValueFor(type)) set(type, value);
}

int BonusRepository::decValueFor(int type, int value) {
  const int left = getValueFor(type) - value;
  set(type, std::max(left, 0));
  return std::max(-left, 0);
}

bool BonusRepository::countSpend(const Value& spend) {
  if (held_[SPENT] == spend["id"]) return false;
  held_.set(SPENT, spend["id"]);
  return true;
}

bool BonusRepository::isForgottenIn(const Value& purchases) const {
  const auto isHeld = [this](int type) { return getValueFor(type) > 0; };
  return std::ranges::any_of(BonusEnum::SYNC, isHeld) &&
         std::ranges::all_of(COUNTS, [&](const char* count) { return isBlank(purchases, count); });
}

void BonusRepository::sync(const Value& purchases, const std::set<int>& kept) {
  for (const int type : BonusEnum::SYNC) {
    const std::string count = COUNTS[type];
    const std::int64_t value = purchases[count].integer(-1);
    if (value < 0 || kept.count(type) || isBlank(purchases, count)) continue;
    held_.set(std::to_string(type),
              Value::Map{{"value", value}, {"date", purchases[count + "_update"].integer() * 1000}});
  }
}

bool BonusRepository::knows(const std::string& purchase) const { return contains(granted_, Value(purchase)); }

void BonusRepository::remember(const std::string& purchase) {
  if (knows(purchase)) return;
  granted_.push_back(purchase);
  if (granted_.size() > MOST) granted_.erase(granted_.begin());
}

}  // namespace quorbel
