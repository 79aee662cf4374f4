#pragma once

#include "server/InternetConectionCheckFlow.h"
#include "shop/ShopFrame.h"
#include "shop/icons/ProductIcon.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// Offers one product at its price. Instead of buying better tokens for his duel, the player can also earn one
// by watching an advert, if there is any.
class ShopBuyPopup : public ShopFrame {
 public:
  static constexpr const char* NAME = "ShopBuyPopup";
  static constexpr Param<PurchasePtr> PURCHASE{"purchase"};
  // The popup covers a question whose countdown stands still. A touch beside the buttons lets it go on.
  static constexpr Param<bool> IS_IN_GAME{"isInGame"};
  // The note that tells when this popup has closed isn't meant for the screen below.
  static constexpr Param<bool> NOT_FOR_SCREEN{"notForScreen"};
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
  virtual bool isForTokens() const;  // whether it offers better tokens for a duel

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
