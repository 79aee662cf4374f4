#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The title of a page of the settings panel, on a curtain that hangs across the whole page.
class PageHead : public Sprite {
 public:
  static constexpr double HEIGHT = 108;
  static constexpr double VELVET = 11;  // width of the frame around the page, on each side
  PageHead(const char* title, double width) : title_(title), width_(width) {}
  Rectangle ownBounds() const override { return {0, 0, width_, HEIGHT}; }

 protected:
  void build() override;

 private:
  const char* title_;
  double width_;
};

}  // namespace quorbel
