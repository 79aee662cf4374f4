#pragma once

#include "ui/lists/ScrollableList.h"

namespace quorbel {

// The messages, as the news feed brings them. Pulled past an end it asks the feed for more.
class NewsList : public ScrollableList {
 public:
  NewsList();

 protected:
  void build() override;

 private:
  void onAdded(const Event& event);
};

}  // namespace quorbel
