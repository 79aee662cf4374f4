#pragma once

#include <algorithm>
#include <functional>

#include "stage/Quad.h"

namespace quorbel {

// Lies over the lower end of a list on a white sheet: rows that go on below fade out there instead of being
// cut. `below` tells how much there is to scroll to.
class CutEdge : public Quad {
 public:
  CutEdge(double width, double listHeight, std::function<double()> below)
      : Quad(width, HEIGHT, SHEET), below_(std::move(below)) {
    for (const auto above : {TopLeft, TopRight}) corner(above, SHEET, 0);
    y(listHeight - HEIGHT);
    touchable(false);
  }

 protected:
  void build() override {
    Quad::build();
    alpha(0);
    addFrameListener({this, [this] { alpha(std::clamp(below_() / HEIGHT, 0.0, 1.0)); }});
  }

 private:
  static constexpr double HEIGHT = 30;
  static constexpr std::uint32_t SHEET = 0xF0E5FC;  // near its lower end

  std::function<double()> below_;
};

}  // namespace quorbel
