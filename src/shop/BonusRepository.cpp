#include "shop/BonusRepository.h"

#include <algorithm>

#include "device/Clock.h"
#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr const char* GRANTED = "granted";
constexpr std::size_t MOST = 1000;  // purchases are told again after days, not after years

// The server's names, by type.
constexpr const char* COUNTS[] = {"credits", "theme_choose", "play_after_the_champion"};

}  // namespace

void BonusRepository::load() {
  const Value stored = store_.load(key_);
  held_ = Value::Map();
  bool isOld = false;
  for (int type = BonusEnum::BTcredits; type <= BonusEnum::BTsosJeton; ++type) {
    const std::string name = std::to_string(type);
    const Value& entry = stored[name];
    isOld |= entry.isNumber();
    held_.set(name, entry.isMap() ? entry : Value::Map{{"value", entry.integer()}, {"date", 0}});
  }
  granted_ = stored[GRANTED].list();
  if (isOld) save();
}

void BonusRepository::save() {
  Value record = held_;
  if (!granted_.empty()) record.set(GRANTED, granted_);
  if (store_.load(key_) != record) store_.save(record, key_);
}

// Purchases stay known: the store may still tell them again.
void BonusRepository::reinit() {
  for (int type = BonusEnum::BTcredits; type <= BonusEnum::BTsosJeton; ++type)
    held_.set(std::to_string(type), Value::Map{{"value", 0}, {"date", 0}});
  save();
}

void BonusRepository::set(int type, int value) {
  held_.set(std::to_string(type), Value::Map{{"value", value}, {"date", Clock::wall()}});
}

void BonusRepository::setValuetFor(int type, int value) {
  if (value != getValueFor(type)) set(type, value);
}

int BonusRepository::decValueFor(int type, int value) {
  const int left = getValueFor(type) - value;
  set(type, std::max(left, 0));
  return std::max(-left, 0);
}

void BonusRepository::sync(const Value& purchases, const std::set<int>& kept) {
  for (const int type : BonusEnum::SYNC) {
    const std::string count = COUNTS[type];
    if (!purchases.has(count) || kept.count(type)) continue;
    // A server that lost the player's identity gives him a new one, which has never held anything.
    const bool isBlank = !purchases["has_purchases"].truthy() && !purchases[count + "_update"].truthy();
    if (isBlank && purchases[count].integer() == 0) continue;
    held_.set(std::to_string(type), Value::Map{{"value", purchases[count].integer()},
                                               {"date", purchases[count + "_update"].integer() * 1000}});
  }
}

bool BonusRepository::knows(const std::string& purchase) const {
  return std::find(granted_.begin(), granted_.end(), Value(purchase)) != granted_.end();
}

void BonusRepository::remember(const std::string& purchase) {
  if (knows(purchase)) return;
  granted_.push_back(purchase);
  if (granted_.size() > MOST) granted_.erase(granted_.begin());
}

}  // namespace quorbel
