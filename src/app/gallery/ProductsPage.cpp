#include "app/gallery/GalleryPage.h"
#include "server/BonusEnum.h"
#include "shop/icons/ProductIcon.h"

namespace quorbel {

void showProducts(GalleryPage& page) {
  constexpr struct {
    int bonusType, count;
  } PRODUCTS[] = {{BonusEnum::BTcredits, 6},        {BonusEnum::BTcredits, 1000},
                  {BonusEnum::BTthemeChoose, 3},    {BonusEnum::BTplayAfterChampion, 3},
                  {BonusEnum::BTpermExtension, 10}, {BonusEnum::BTtempExtension, 15},
                  {BonusEnum::BTopenNextLevel, 1},  {BonusEnum::BTsosJeton, 6}};
  for (const double size : {100.0, 170.0}) {
    std::vector<GalleryPage::Sample> row;
    for (const auto& [type, count] : PRODUCTS) {
      const auto icon = make<ProductIcon>(size);
      icon->protuctVO(PurchaseVO::getFromObject(Value::Map{{"bonusType", type}, {"count", count}}));
      icon->grey(size < 110 && row.size() == 3);
      row.push_back({icon, BonusEnum::getBonusName(type)});
      if (row.size() * (size + 30) > GalleryPage::WIDTH - size) page.row(std::exchange(row, {}));
    }
    if (!row.empty()) page.row(row);
  }
}

}  // namespace quorbel
