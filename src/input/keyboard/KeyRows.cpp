/*
 * Builds the background, the shadow and the keys of one arrangement, and finds the key for a
 * touch. keyAt() needs what build() has set: the keys and the height.
 */
#include "input/keyboard/KeyRows.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Quad.h"

namespace quorbel {

namespace {

constexpr std::uint32_t BACKGROUND = 0xF1F1F1, SHADOW = 0x2A0654;
constexpr double SHADOW_HEIGHT = 8, SHADOW_ALPHA = 0.25;
constexpr double EDGE = 0.12;  // of a key's height: touches above the upper row that still mean it

double distance(Point p, const Rectangle& r) {
  // Zero inside the rectangle; for a point 3 beside and 4 below it, 5.
  return std::hypot(std::max({r.x - p.x, p.x - r.right(), 0.0}),
                    std::max({r.y - p.y, p.y - r.bottom(), 0.0}));
}

}  // namespace

void KeyRows::build() {
  const auto keys = KeyBoardTypes::arranged(type_, dictation_);
  width_ = Dimension::stageWidth();
  // Keys come row by row from the top, so the last one ends at the lower edge.
  height_ = keys.back().place.bottom();
  auto shadow = make<Quad>(width_, SHADOW_HEIGHT, SHADOW);
  for (const auto corner : {Quad::TopLeft, Quad::TopRight}) shadow->corner(corner, SHADOW, 0);
  for (const auto corner : {Quad::BottomLeft, Quad::BottomRight})
    shadow->corner(corner, SHADOW, SHADOW_ALPHA);
  shadow->y(-SHADOW_HEIGHT);
  addChildren(shadow, make<Quad>(width_, height_, BACKGROUND));
  for (const auto& key : keys) {
    keys_.push_back(make<Key>(key));
    addChild(keys_.back());
  }
}

KeyPtr KeyRows::keyAt(Point p) const {
  if (p.y < -EDGE * keys_[0]->area().height || p.y >= height_) return nullptr;
  // On an edge that two keys share, the earlier one wins.
  return *std::ranges::min_element(keys_, {}, [p](const KeyPtr& key) { return distance(p, key->area()); });
}

}  // namespace quorbel
