#include "levels/background/BackgroundChampion.h"

#include "core/Dimension.h"

namespace quorbel {

void BackgroundChampion::build() {
  pivotX(Dimension::stageWidth() / 2.0);
  pivotY(Dimension::stageHeight() / 2.0);
  small_ = make<Wallpaper>(PatternPool::window());
  whole_ =
      make<Wallpaper>(Rectangle{0, 0, double(Dimension::stageWidth()), double(Dimension::stageHeight())});
  whole_->visible(false);
  addChildren(small_, whole_);
}

// The pages beside this one are next.
void BackgroundChampion::update(int style, int colorIndex) {
  auto& pool = PatternPool::inst();
  pattern_ = BackgroundPattern(style, colorIndex);
  small_->show(pattern_, pool.small(pattern_));
  for (const int step : {-1, 1})
    if (colorIndex + step > 0) pool.prepareSmall(BackgroundPattern(style + step, colorIndex + step));
}

void BackgroundChampion::opened(bool v) {
  if (v == opened_) return;
  opened_ = v;
  if (v) return PatternPool::inst().prepareBig(pattern_, {this, &BackgroundChampion::showWhole});
  small_->visible(true);
  whole_->visible(false);
  whole_->clear();
  PatternPool::inst().disposeBig();
}

void BackgroundChampion::openAtOnce() {
  opened_ = true;
  showWhole(PatternPool::inst().big(pattern_));
}

void BackgroundChampion::showWhole(const TexturePtr& texture) {
  if (!opened_) return;
  whole_->show(pattern_, texture);
  whole_->visible(true);
  small_->visible(false);
}

}  // namespace quorbel
