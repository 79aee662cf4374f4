#pragma once

#include "levels/background/PatternPool.h"
#include "levels/background/Wallpaper.h"
#include "stage/Sprite.h"

namespace quorbel {

// The wallpaper behind a level: in the corridor only what the frame shows of it, opened the whole screen. Its
// pivot is the middle of the stage, about which the level's page enlarges it.
class BackgroundChampion : public Sprite {
 public:
  void update(int style, int colorIndex);  // before anything else
  void opened(bool v);                     // the whole of it follows within a few frames
  void openAtOnce();
  void firstTimetInit() { PatternPool::inst().prepareBig(pattern_); }  // this page will be opened soon

 protected:
  void build() override;

 private:
  void showWhole(const TexturePtr& texture);

  BackgroundPattern pattern_{0, 1};
  bool opened_ = false;
  std::shared_ptr<Wallpaper> small_, whole_;
};

}  // namespace quorbel
