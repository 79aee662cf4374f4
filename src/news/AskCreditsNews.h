#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// News that a friend asks for a credit. Giving one costs the player nothing; the server passes it on.
class AskCreditsNews : public BaseNews {
 public:
  static constexpr int YOU_ASKED = 0, SENT = 1, CANCEL = 2;
  void doAction() override;
  bool isWish() const override { return true; }

 protected:
  void parse(const Value& data) override;
};

}  // namespace quorbel
