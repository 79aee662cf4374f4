#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// A friend gives a credit. It goes into the gauge once there is room for it, and only once.
class ReceiveCreditsNews : public BaseNews {
 public:
  static constexpr int REQUEST_SENT = 0, OFFERED = 1, CANCELLED = 2, ADDED = 3;
  void doAction() override;
  bool isWish() const override { return record().state == REQUEST_SENT; }

 protected:
  void parse(const Value& data) override;
};

}  // namespace quorbel
