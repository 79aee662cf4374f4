#pragma once

#include "levels/background/PatternPool.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The wallpaper behind a level: in the corridor only what the frame shows of it, opened the whole screen. Its
// pivot is the middle of the stage, about which the level's page enlarges it.
class BackgroundChampion : public Sprite {
 public:
  void update(int style, int colorIndex);  // before anything else
  void opened(bool v);                     // the whole of it follows within a few frames
  void openAtOnce();
  void firstTimetInit() { PatternPool::instance().prepareBig(pattern_); }  // this page will be opened soon

 protected:
  void build() override;

 private:
  void showWhole(const TexturePtr& texture);

  BackgroundPattern pattern_{0, 1};
  bool opened_ = false;
  ImagePtr small_, whole_;
};

}  // namespace quorbel
