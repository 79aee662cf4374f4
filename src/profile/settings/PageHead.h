#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The title of one of the panel's pages, on a curtain that hangs across the whole page.
class PageHead : public Sprite {
 public:
  static constexpr double HEIGHT = 104;
  PageHead(const char* title, double width) : title_(title), width_(width) {}

 protected:
  void build() override;

 private:
  const char* title_;
  double width_;
};

}  // namespace quorbel
