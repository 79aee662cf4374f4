#pragma once

#include "core/DelayCall.h"
#include "shop/store/AbstractInAppPurchase.h"

namespace quorbel {

// A store that only pretends to sell: nobody is charged. It knows the names and prices of the packaged
// catalogue. A product whose id goes on after the id of one of those is a deal: that pack at the price of the
// next smaller one.
class DevelopmentStore : public AbstractInAppPurchase {
 public:
  static constexpr double DELAY = 2000;  // milliseconds
  // How the next purchase goes, in place of its plain success. LATE: nothing is heard of it until the store
  // is next asked for its products, in this run or a later one.
  enum class Next { SUCCEEDS, FAILS, CANCELLED, LATE, TWICE };
  static inline Next next = Next::SUCCEEDS;
  static bool plan(const std::string& word);  // "fails" and so on; false: there is no such word
  static void open();                         // where the system has no store of its own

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
