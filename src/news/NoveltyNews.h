#pragma once

#include "news/BaseNews.h"

namespace quorbel {

class NoveltyNews : public BaseNews {
 protected:
  void parse(const Value&) override { show("Nouveauté dans le jeu", NewsActionStatus::NO_ACTION); }
};

}  // namespace quorbel
