#pragma once

#include "ui/lists/ScrollableList.h"

namespace quorbel {

// The list that shows what is in the NewsManager. When the player pulls it beyond an end, it asks for newer
// or older news.
class NewsList : public ScrollableList {
 public:
  NewsList();

 protected:
  void build() override;

 private:
  void onAdded(const Event& event);
};

}  // namespace quorbel
