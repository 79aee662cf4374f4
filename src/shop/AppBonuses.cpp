#include "shop/AppBonuses.h"

#include <algorithm>

#include "server/BonusEnum.h"

namespace quorbel {

namespace {
constexpr const char *COMMON = SOEnum::BONUS_REP_COMMON_SO_NAME, *PAYING = "isPaingUser";
}

AppBonuses::AppBonuses() : isPayingUser_(store_.load(COMMON)[PAYING].boolean()) {}

void AppBonuses::load() {
  local_.load();
  remote_.load();
}

bool AppBonuses::save() {
  const bool isKept = local_.save();
  return remote_.save() && isKept;
}

void AppBonuses::reinit() {
  remote_.reinit();
  isPayingUser(false);
}

int AppBonuses::getMaxValueFor(int type) const {
  return std::max(local_.getValueFor(type), remote_.getValueFor(type));
}

void AppBonuses::setForceValueFor(int type, int value) {
  local_.setValuetFor(type, value);
  remote_.setValuetFor(type, value);
}

int AppBonuses::decValueFor(int type, int value) {
  const int missing = local_.decValueFor(type, value);
  if (missing > 0) remote_.decValueFor(type, missing);
  return missing;
}

void AppBonuses::setForceBonuses(const Value& purchases) {
  remote_.setValuetFor(BonusEnum::BTcredits, int(purchases["credits"].integer()));
  remote_.setValuetFor(BonusEnum::BTthemeChoose, int(purchases["theme_choose"].integer()));
  remote_.setValuetFor(BonusEnum::BTplayAfterChampion, int(purchases["play_after_the_champion"].integer()));
  checkForPayable(purchases);
}

void AppBonuses::isPayingUser(bool value) {
  if (isPayingUser_ == value) return;
  isPayingUser_ = value;
  store_.save(Value::Map{{PAYING, value}}, COMMON);
}

void AppBonuses::checkForPayable(const Value& purchases) {
  if (purchases["has_purchases"].integer() > 0) isPayingUser(true);
}

}  // namespace quorbel
