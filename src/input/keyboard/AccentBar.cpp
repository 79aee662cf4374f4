#include "input/keyboard/AccentBar.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "device/Utf8.h"
#include "input/keyboard/KeyAssets.h"

namespace quorbel {

namespace {
constexpr double GAP = 10;       // pixels
constexpr double OPACITY = 0.7;  // on small screens it lies over the field: what is typed shows through
constexpr double LEAVES = 0.15;  // of the key's height: above its edge the finger still means the letter
}  // namespace

void AccentBar::build() {
  const double gap = GAP / Dimension::stageScale();
  const Rectangle& key = key_.area();
  auto back = make<NineImage>(KeyAssets::face("key_raised"));
  back->alpha(OPACITY);
  addChild(back);
  double x = gap;
  for (const char32_t accent : Utf8::decode(key_.additional())) {
    const std::string id = Utf8::encode(std::u32string(1, accent));
    accents_.push_back(
        make<Key>(KeyBoardTypes::Key{id, "", {x, gap, key.width, key.height}}, Key::Raised::InPlace));
    addChild(accents_.back());
    x += key.width + gap;
  }
  back->width(x);
  back->height(key.height + 2 * gap);
  const double wanted = std::round(key.x + (key.width - x) / 2);
  place(std::clamp(wanted, 0.0, std::max(Dimension::stageWidth() - x, 0.0)), key.y - back->height());
}

// The fingertip hides what it points at, so it may be a little beside the accent, too.
void AccentBar::point(Point at) {
  const Rectangle bar = matrix().bounds(ownBounds());
  const double reach = key_.area().width / 2, edge = bar.bottom() - LEAVES * key_.area().height;
  KeyPtr now;
  if (at.y < edge && at.x > bar.x - reach && at.x < bar.right() + reach) {
    now = *std::ranges::min_element(accents_, {}, [&](const KeyPtr& accent) {
      return std::fabs(bar.x + accent->area().centre().x - at.x);
    });
  }
  if (now == chosen_) return;
  if (chosen_) chosen_->down(false);
  if (now) now->down(true);
  chosen_ = now;
}

}  // namespace quorbel
