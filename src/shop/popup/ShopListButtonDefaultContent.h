#pragma once

#include "shop/icons/ProductIcon.h"
#include "shop/popup/ShopRow.h"
#include "ui/buttons/BaseButton.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// The button that fills a row of the shop: the product's icon, its name and its price. Its subclasses show
// deals and products that are paid for by watching an advert.
class ShopListButtonDefaultContent : public BaseButton {
 public:
  static constexpr double WIDTH = 520;

  static Rectangle iconPlace(const PurchaseVO& vo, double height);  // in a row of that height

  ShopListButtonDefaultContent(ShopRow row, double height, std::string background = "shop_button_default")
      : row_(std::move(row)), height_(height), background_(std::move(background)) {}

 protected:
  void build() override;
  virtual void addTexts();
  TextFieldPtr addText(const std::string& text, const TextStyle& style, const Rectangle& box);
  void addPrice(const Rectangle& box, double letters);  // adds nothing if the store hasn't told the price yet

  const ShopRow row_;
  const double height_;
  double textLeft_ = 0;
  std::shared_ptr<ProductIcon> icon_;

 private:
  bool hasRail() const;
  void addBackground(bool isBest);
  void addLight(double strength);

  std::string background_;
};

}  // namespace quorbel
