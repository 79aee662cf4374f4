#pragma once

#include "shop/popup/ShopListButton.h"
#include "shop/popup/ShopPlace.h"
#include "ui/BusyIndicator.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// The products of one tab. They come in one after another, each onto its free place; then it raises
// "complete" and takes touches.
class ShopList : public Sprite {
 public:
  static constexpr const char* COMPLETE = "complete";
  using Rows = std::vector<ShopRow>;
  ShopList(double width, double height, Callback<const PurchasePtr&> chosen)
      : width_(width), height_(height), chosen_(std::move(chosen)) {}

  void expect(Rows rows);  // their places, and a sign that they are on their way
  void show(Rows rows);    // in place of what it shows
  void update(Rows rows);  // once all have come in; it doesn't scroll
  void hide();
  double roomBelow(const Rows& rows) const;  // 0: they fill it, or go on below
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  bool awaits(const Rows& rows) const;
  void setPlaces(Rows rows);
  void makeList();  // empty, for what is in rows_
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
