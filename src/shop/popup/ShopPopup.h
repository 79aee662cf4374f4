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
  // The tab to open: 0 deals, 1 credits, 2 bonuses. By default the deals, or credits if there are no deals.
  static constexpr Param<int> PANEL{"panel"};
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
  void refresh();                            // lists the products anew: some may have gone
  void tellOf(const ShopList::Rows& rows);   // shows a message if there are no products
  void furnish(const ShopList::Rows& rows);  // shows the treasures if these products leave room for them
  ShopList::Rows rowsOf(int tab) const;
  bool isOffered(const PurchasePtr& vo) const;
  void onChosen(const PurchasePtr& vo);

  void lookForAdverts();
  void watchAdvertFor(const PurchasePtr& vo);

  int tab_ = NO_TAB, wanted_ = NO_TAB;
  bool withAdverts_ = false;
  std::array<std::shared_ptr<ShopTitleButton>, 3> tabs_;
  std::shared_ptr<ShopList> list_;
  std::shared_ptr<Treasures> treasures_;  // fill the room below a short list
  std::shared_ptr<Column> nothing_;       // what an empty tab shows
  TextFieldPtr message_;                  // says why the tab is empty
};

}  // namespace quorbel
