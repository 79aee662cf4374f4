#include "shop/popup/ShopListButton.h"

#include "server/BonusEnum.h"
#include "shop/popup/ShopListButtonAdContent.h"
#include "shop/popup/ShopListButtonTimedPromoContent.h"

namespace quorbel {

namespace {

std::shared_ptr<BaseButton> contentFor(const ShopRow& row, double height) {
  const bool isDeal = row.vo->group == BonusEnum::BGpromo;
  if (isDeal && row.vo->type == BonusEnum::PTtimed) return make<ShopListButtonTimedPromoContent>(row, height);
  if (isDeal) return make<ShopListButtonPromoContent>(row, height);
  if (row.vo->type == BonusEnum::PTad) return make<ShopListButtonAdContent>(row, height);
  return make<ShopListButtonDefaultContent>(row, height);
}

}  // namespace

Rectangle ShopListButton::ownBounds() const { return {0, 0, ShopListButtonDefaultContent::WIDTH, height_}; }

void ShopListButton::data(std::any value) {
  data_ = std::move(value);
  if (content_) content_->removeFromParent(true);
  content_ = contentFor(row(), height_);
  content_->addEventListener(BaseButton::CLICK, {this, [this, vo = row().vo] { chosen_(vo); }});
  addChild(content_);
}

}  // namespace quorbel
