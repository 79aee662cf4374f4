#include "credits/gift/DailyGifts.h"

#include "server/BonusEnum.h"

namespace quorbel {

namespace {

struct Gift {
  int day, bonusType, count;
};

constexpr Gift GIFTS[] = {
    {1, BonusEnum::BTcredits, 3},     {2, BonusEnum::BTplayAfterChampion, 1},
    {3, BonusEnum::BTcredits, 5},     {4, BonusEnum::BTthemeChoose, 1},
    {5, BonusEnum::BTcredits, 10},    {5, BonusEnum::BTplayAfterChampion, 3},
    {5, BonusEnum::BTthemeChoose, 3},
};
constexpr int IN_TUTORIAL[] = {3, 5, 7, 9, 12};  // credits
static_assert(std::size(IN_TUTORIAL) == DailyRewardVO::MAX_DAY);

PurchasePtr item(int bonusType, int count) {
  const int group = bonusType == BonusEnum::BTcredits ? BonusEnum::BGcredits : BonusEnum::BGbonus;
  return PurchaseVO::getFromObject(Value::Map{{"group", group}, {"bonusType", bonusType}, {"count", count}});
}

}  // namespace

std::vector<PurchasePtr> DailyGifts::ofDay(int day, bool inTutorial) {
  if (inTutorial) return {item(BonusEnum::BTcredits, IN_TUTORIAL[day - 1])};
  std::vector<PurchasePtr> items;
  for (const Gift& gift : GIFTS)
    if (gift.day == day) items.push_back(item(gift.bonusType, gift.count));
  return items;
}

}  // namespace quorbel
