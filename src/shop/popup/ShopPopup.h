#pragma once

#include <array>

#include "shop/ShopFrame.h"
#include "shop/popup/ShopList.h"
#include "shop/popup/ShopTitleButton.h"
#include "shop/popup/Treasures.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// The shop: deals, credits and bonuses, each on a tab.
class ShopPopup : public ShopFrame {
 public:
  static constexpr const char* NAME = "ShopPopup";
  static constexpr Param<int> PANEL{
      "panel"};  // the tab wanted, 0 to 2; otherwise the deals, if there are any
  ShopPopup() : ShopFrame("shop_label_Boutique") {}
  std::string name() const override { return NAME; }
  using ShopFrame::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;

 protected:
  void initializeContent() override;
  void fill(Column& content) override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  std::string tag() const override;

 private:
  static constexpr int NO_TAB = -1;

  void onTab(int tab);
  void open(int tab);
  int firstTab() const;
  void refresh();  // some products may have gone
  void tellOf(const ShopList::Rows& rows);
  void furnish(const ShopList::Rows& rows);
  ShopList::Rows rowsOf(int tab) const;
  bool isOffered(const PurchasePtr& vo) const;
  void onChosen(const PurchasePtr& vo);

  void lookForAdverts();
  void watchAdvertFor(const PurchasePtr& vo);

  int tab_ = NO_TAB, wanted_ = NO_TAB;
  bool withAdverts_ = false;
  std::array<std::shared_ptr<ShopTitleButton>, 3> tabs_;
  std::shared_ptr<ShopList> list_;
  std::shared_ptr<Treasures> treasures_;  // below a few rows
  std::shared_ptr<Column> nothing_;       // where a tab is empty
  TextFieldPtr message_;                  // why
};

}  // namespace quorbel
