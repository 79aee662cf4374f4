#pragma once

#include <algorithm>

#include "news/BaseNews.h"

namespace quorbel {

// News about a super champion. The record's state says which: the player can challenge him (0), has beaten
// him (1) or has lost to him (2).
class SuperChampionNews : public BaseNews {
 public:
  const char* picture() const override {
    constexpr const char* PICTURES[] = {"news_crown", "news_seat", nullptr};
    return PICTURES[std::clamp(record().state, 0, 2)];
  }

 protected:
  void parse(const Value&) override {
    constexpr const char* TEXTS[] = {"Super Champion accessible", "Super Champion battu",
                                     "Super Champion invaincu"};
    show(TEXTS[std::clamp(record().state, 0, 2)], NewsActionStatus::NO_ACTION);
  }
};

}  // namespace quorbel
