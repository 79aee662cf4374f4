#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// An offer or a new version of the game. It stays until the server takes it back; the player can only tick
// it.
class NoticeNews : public BaseNews {
 public:
  bool removable() const override { return false; }
  void doAction() override { actionStatus(NewsActionStatus::ACTION_COMPLETED); }

 protected:
  void parse(const Value& data) override { show(data["text"].text(), NewsActionStatus::HAS_ACTION); }
};

}  // namespace quorbel
