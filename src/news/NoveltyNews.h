#pragma once

#include "news/BaseNews.h"

namespace quorbel {

// News that there is something new in the game.
class NoveltyNews : public BaseNews {
 public:
  const char* picture() const override { return "rating_star"; }

 protected:
  void parse(const Value&) override { show("Nouveauté dans le jeu", NewsActionStatus::NO_ACTION); }
};

}  // namespace quorbel
