#pragma once

#include "shop/popup/ShopListButton.h"
#include "shop/popup/ShopPlace.h"
#include "ui/BusyIndicator.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// The list of products on one tab of the shop. They appear one after another, each on a place that is kept
// free for it. When the last one is there the list raises "complete" and takes touches.
class ShopList : public Sprite {
 public:
  static constexpr const char* COMPLETE = "complete";
  using Rows = std::vector<ShopRow>;
  ShopList(double width, double height, Callback<const PurchasePtr&> chosen)
      : width_(width), height_(height), chosen_(std::move(chosen)) {}

  void expect(Rows rows);  // shows free places for these products, and that they are loading
  void show(Rows rows);    // replaces the products that it shows by these
  void update(Rows rows);  // shows what has changed, once all have appeared; keeps the scroll position
  void hide();
  double roomBelow(const Rows& rows) const;  // the height that these products leave free
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  bool awaits(const Rows& rows) const;
  void setPlaces(Rows rows);
  void makeList();  // makes an empty list for the products in rows_
  double rowHeight(const Rows& rows) const;
  std::shared_ptr<ShopListButton> newRow(double height);
  void addNext();
  void bringIn();
  void onAppeared();
  void refill();

  double width_, height_;
  Callback<const PurchasePtr&> chosen_;
  std::shared_ptr<ListView> list_;
  std::shared_ptr<BusyIndicator> busy_;
  std::vector<std::shared_ptr<ShopPlace>> places_;
  Rows rows_, later_;
  std::shared_ptr<DelayedCall> next_;
  std::shared_ptr<AnimationPool> pool_;
};

}  // namespace quorbel
