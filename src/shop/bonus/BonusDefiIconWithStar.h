#pragma once

#include "server/PurchaseVO.h"
#include "shop/icons/CountBubble.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The icon of a duel bonus. A bubble on it says how many the player holds; it is red, or grey when he has
// none. A tap uses one; a finger that slides up or down doesn't.
class BonusDefiIconWithStar : public BaseButton {
 public:
  static constexpr double SIZE = 150;
  explicit BonusDefiIconWithStar(PurchasePtr vo) : vo_(std::move(vo)) {}

  int bonusType() const { return vo_->bonusType; }
  void updateCount();
  void isGrey(bool v);

 protected:
  void build() override;
  void button_touchHandler(const Touch& touch) override;

 private:
  PurchasePtr vo_;
  int count_ = 0;
  double pressedY_ = 0, grey_ = 0;
  bool slid_ = false, isGrey_ = false;
  std::vector<ImagePtr> pictures_;
  std::shared_ptr<CountBubble> bubble_;
};

}  // namespace quorbel
