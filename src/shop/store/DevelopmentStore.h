#pragma once

#include "core/DelayCall.h"
#include "shop/store/AbstractInAppPurchase.h"

namespace quorbel {

// A store that only pretends to sell: nobody is charged. It knows the names and prices of the catalogue that
// comes with the game. A product whose id is that of a pack with something appended is a deal: it sells this
// pack at the price of the next smaller one.
class DevelopmentStore : public AbstractInAppPurchase {
 public:
  static constexpr double DELAY = 2000;  // milliseconds
  // How the next purchase goes; those after it succeed. LATE: it is confirmed when the store is next asked
  // for its products, in this run or a later one.
  enum class Next { SUCCEEDS, FAILS, CANCELLED, LATE, TWICE };
  static inline Next next = Next::SUCCEEDS;
  static bool plan(const std::string& word);  // sets `next`: "fails" and so on; false for an unknown word
  static void open();                         // has the shop use this store where the system has none

  bool buy(const std::string& id) override;
  bool getProducts(const IDs& ids) override;
  void restore() override;
  void setNonConsumable(const IDs& ids) override { nonConsumable_ = ids; }

 protected:
  void build() override;

 private:
  void answer();
  void sell(const std::string& id, Next how);
  void confirmLate();

  std::shared_ptr<DelayCall> delay_;
  std::string buying_;
  IDs nonConsumable_;
};

}  // namespace quorbel
