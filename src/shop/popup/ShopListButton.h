#pragma once

#include "shop/popup/ShopRow.h"
#include "stage/ListView.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// A row of the shop's list. Its content depends on the kind of product; a tap on it calls `chosen`.
class ShopListButton : public ItemView {
 public:
  ShopListButton(double height, Callback<const PurchasePtr&> chosen)
      : height_(height), chosen_(std::move(chosen)) {}
  void data(std::any value) override;
  const std::any& data() const override { return data_; }
  Rectangle ownBounds() const override;  // the same for every product of a list

 private:
  const ShopRow& row() const { return std::any_cast<const ShopRow&>(data_); }

  double height_;
  Callback<const PurchasePtr&> chosen_;
  std::any data_;
  std::shared_ptr<BaseButton> content_;
};

}  // namespace quorbel
