#pragma once

#include "shop/buy/ShopBuyPopup.h"
#include "ui/SimpleTextView.h"

namespace quorbel {

// Offers the item of the timed promotion, with the time that is left to buy it.
class PromoBuyPopup : public ShopBuyPopup {
 public:
  static constexpr const char* NAME = "PromoBuyPopup";
  PromoBuyPopup() : ShopBuyPopup("bonus_label_offre_speciale", "shop_cross_pink", "shop_rect_pink") {}
  std::string name() const override { return NAME; }
  void appear() override;

 protected:
  void fill(Column& content) override;
  void addChildren() override;
  void layout() override;
  void addAboveButtons(Column& content) override;
  TweenPtr exit() override;                            // leaves to the side
  bool isForTokens() const override { return false; }  // it looks the same whatever it offers

 private:
  void updateTimer();

  std::shared_ptr<SimpleTextView> time_;
  NineImagePtr note_;  // the white sheet behind the description
};

}  // namespace quorbel
