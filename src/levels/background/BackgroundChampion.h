#pragma once

#include "levels/background/PatternPool.h"
#include "levels/background/Wallpaper.h"
#include "stage/Sprite.h"

namespace quorbel {

// The wallpaper behind a level. In the corridor it only draws the part that is seen through the niche; behind
// an open level it fills the screen. Its pivot is the middle of the stage, where the page enlarges it.
class BackgroundChampion : public Sprite {
 public:
  void update(int style, int colorIndex);  // chooses the pattern; called before anything else
  void opened(bool v);                     // the whole wallpaper is there within a few frames
  void openAtOnce();                       // the whole wallpaper is there when this returns
  // Lets the whole wallpaper be drawn already, because this page will be opened soon.
  void firstTimetInit() { PatternPool::inst().prepareBig(pattern_); }

 protected:
  void build() override;

 private:
  void showWhole(const TexturePtr& texture);

  BackgroundPattern pattern_{0, 1};
  bool opened_ = false;
  std::shared_ptr<Wallpaper> small_, whole_;
};

}  // namespace quorbel
