#include "credits/gift/RewardIcon.h"

#include <algorithm>

#include "shop/icons/ProductIcon.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

// By bonus type.
constexpr const char* ICONS[] = {"dailyreward_creditsIcon", "dailyreward_themeChooseIcon",
                                 "dailyreward_playAfterChampionIcon"};
constexpr double SIZE = 128, ICON = 130, OVERLAP = 4, GAP = 4, ROWS_APART = 2;

ImagePtr iconOf(const PurchaseVO& item) {
  const auto type = std::size_t(item.bonusType);
  return type < std::size(ICONS) ? picture(ICONS[type]) : ProductIcon::pictureOf(item, ICON);
}

// As high as the icon: there is much air above and below the digits.
TextFieldPtr countOf(const PurchaseVO& item, const ImagePtr& icon) {
  auto count = words(std::to_string(item.count), styles::NUMBER.white().sized(SIZE), 0, icon->height());
  count->autoSize(AutoSize::Horizontal);
  return count;
}

}  // namespace

void RewardIcon::setReward(const std::vector<PurchasePtr>& items) {
  removeChildren(true);
  firstIcon_ = nullptr;
  std::vector<std::pair<TextFieldPtr, ImagePtr>> rows;
  double counts = 0, icons = 0;  // widths of their columns
  for (const auto& item : items) {
    const auto icon = iconOf(*item);
    const auto count = countOf(*item, icon);
    if (!firstIcon_) firstIcon_ = icon;
    counts = std::max(counts, count->width());
    icons = std::max(icons, icon->width());
    rows.emplace_back(count, icon);
  }
  double top = 0;
  for (const auto& [count, icon] : rows) {
    const auto row = make<Sprite>();
    const auto times = picture("dailyreward_whiteCross");
    const double middle = count->height() / 2;
    count->x(counts - count->width());
    times->place(counts - OVERLAP, middle - times->height() / 2);
    icon->place(times->x() + times->width() + GAP + (icons - icon->width()) / 2, middle - icon->height() / 2);
    row->addChildren(count, times, icon);
    row->y(top);
    top += row->height() + ROWS_APART;
    addChild(row);
  }
}

}  // namespace quorbel
