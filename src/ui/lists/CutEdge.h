#pragma once

#include <algorithm>
#include <functional>

#include "stage/Quad.h"

namespace quorbel {

// Lies over one end of a list, in the colour of the ground there: rows that go on beyond it fade out instead
// of being cut. `hidden` tells how much of them lies beyond.
class CutEdge : public Quad {
 public:
  struct Ground {
    std::uint32_t above, below;  // its colours at the list's two ends
  };
  static constexpr Ground SHEET{0xFDFAFF, 0xF0E5FC}, BOX{0x6D22BC, 0x5E1AAA};

  // For both ends of a list, which it joins.
  template <class List>
  static void soften(List& list, double width, double height, const Ground& ground = SHEET) {
    list.addChild(make<CutEdge>(width, 0, ground.above, [&list] { return list.verticalScrollPosition(); }));
    list.addChild(make<CutEdge>(width, height, ground.below, [&list] { return list.below(); }));
  }

  CutEdge(double width, double end, std::uint32_t color, std::function<double()> hidden)
      : Quad(width, HEIGHT, color), hidden_(std::move(hidden)) {
    const bool isUpper = end <= 0;
    for (const auto inner : {isUpper ? BottomLeft : TopLeft, isUpper ? BottomRight : TopRight})
      corner(inner, color, 0);
    y(isUpper ? 0 : end - HEIGHT);
    touchable(false);
  }

 protected:
  void build() override {
    Quad::build();
    alpha(0);
    addFrameListener({this, [this] { alpha(std::clamp(hidden_() / HEIGHT, 0.0, 1.0)); }});
  }

 private:
  static constexpr double HEIGHT = 30;

  std::function<double()> hidden_;
};

}  // namespace quorbel
