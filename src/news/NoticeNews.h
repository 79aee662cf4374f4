#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// News of an offer or of a new version of the game. The player can tick it off but not remove it.
class NoticeNews : public BaseNews {
 public:
  bool removable() const override { return false; }
  void doAction() override { actionStatus(NewsActionStatus::ACTION_COMPLETED); }

 protected:
  void parse(const Value& data) override { show(data["text"].text(), NewsActionStatus::HAS_ACTION); }
};

}  // namespace quorbel
