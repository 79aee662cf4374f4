#include "credits/gift/RewardIcon.h"

#include <algorithm>

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

constexpr const char* ICONS[] = {"dailyreward_creditsIcon", "dailyreward_themeChooseIcon",
                                 "dailyreward_playAfterChampionIcon"};  // by bonus type
constexpr double SIZE = 128, OVERLAP = 4, GAP = 4, ROWS_APART = 2;

ImagePtr iconOf(const PurchaseVO& item) {
  return picture(ICONS[std::size_t(std::clamp(item.bonusType, 0, int(std::size(ICONS)) - 1))]);
}

SpritePtr rowOf(int number, const ImagePtr& icon) {
  auto row = make<Sprite>();
  auto times = picture("dailyreward_whiteCross");
  // As high as the icon: there is much air above and below the digits.
  auto count = words(std::to_string(number), styles::NUMBER.white().sized(SIZE), 0, icon->height());
  count->autoSize(AutoSize::Horizontal);
  const double middle = count->height() / 2;
  times->place(count->width() - OVERLAP, middle - times->height() / 2);
  icon->place(times->x() + times->width() + GAP, middle - icon->height() / 2);
  row->addChildren(count, times, icon);
  return row;
}

}  // namespace

void RewardIcon::setReward(const std::vector<PurchasePtr>& items) {
  removeChildren(true);
  firstIcon_ = nullptr;
  double top = 0, widest = 0;
  for (const auto& item : items) {
    const auto icon = iconOf(*item);
    if (!firstIcon_) firstIcon_ = icon;
    const auto row = rowOf(item->count, icon);
    row->y(top);
    top += row->height() + ROWS_APART;
    widest = std::max(widest, row->width());
    addChild(row);
  }
  for (const auto& row : children()) row->x((widest - row->width()) / 2);
}

}  // namespace quorbel
