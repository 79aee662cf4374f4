#pragma once

#include "server/InternetConectionCheckFlow.h"
#include "shop/ShopFrame.h"
#include "shop/icons/ProductIcon.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// Offers one product at its price. Better tokens can also be had by watching an advert, where there are any.
class ShopBuyPopup : public ShopFrame {
 public:
  static constexpr const char* NAME = "ShopBuyPopup";
  static constexpr Param<PurchasePtr> PURCHASE{"purchase"};
  // A question waits below, and a touch beside the buttons lets its countdown go on.
  static constexpr Param<bool> IS_IN_GAME{"isInGame"};
  static constexpr Param<bool> NOT_FOR_SCREEN{"notForScreen"};  // the one below needn't know that it has gone
  explicit ShopBuyPopup(std::string title = "shop_label_Boutique", std::string cross = "cross_fiolet",
                        std::string box = "rect_purpur")
      : ShopFrame(std::move(title), BasicConstants::POPUP_BIG_SIZE, "popup_bg_large", std::move(cross)),
        box_(std::move(box)) {}
  std::string name() const override { return NAME; }
  using ShopFrame::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  virtual void addAboveButtons(Column& /*content*/) {}
  void layout() override;
  void onAppearCompleteHandler() override;
  std::string tag() const override;
  virtual bool isForTokens() const;  // which are also to be had for an advert

  TextFieldPtr description_;
  std::shared_ptr<Button> price_;

 private:
  void present();
  void showButtons(bool withAdvert);
  void buy();
  void watchAdvert();
  void onAdvertWatched(bool watched);
  void listenToStage(bool v);
  void onStageTouch(const Touch& touch);

  std::string box_;
  PurchasePtr purchase_;
  Column* content_ = nullptr;
  std::shared_ptr<Showcase> showcase_;
  std::shared_ptr<ProductIcon> icon_;
  std::shared_ptr<Column> buttons_;
  std::shared_ptr<Button> advert_;
  std::shared_ptr<InternetConectionCheckFlow> probe_;
  bool waitsForAdvert_ = false;
};

}  // namespace quorbel
