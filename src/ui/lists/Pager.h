#pragma once

#include <vector>

#include "ui/lists/PagePoint.h"

namespace quorbel {

// A row of dots, one for each page.
class Pager : public Sprite {
 public:
  void addPages(int count);  // replaces the dots and marks page 0
  void markPage(int index);
  double width() const override;  // from the middle of the first dot to that of the last
  using Sprite::width;

 private:
  std::vector<std::shared_ptr<PagePoint>> points_;
};

}  // namespace quorbel
