#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// News that a friend gives the player a credit. The row's button adds it to the player's credits, if they
// aren't full. Each credit is added only once.
class ReceiveCreditsNews : public BaseNews {
 public:
  static constexpr int REQUEST_SENT = 0, OFFERED = 1, CANCELLED = 2, ADDED = 3;
  void doAction() override;
  bool isWish() const override { return record().state == REQUEST_SENT; }

 protected:
  void parse(const Value& data) override;
};

}  // namespace quorbel
