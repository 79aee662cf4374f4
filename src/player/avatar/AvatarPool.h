#pragma once

#include "player/avatar/SelectableAvatarIcon.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// Makes the tiles of the avatar chooser and lets them pop in one after another, in the order in which they
// came to the stage.
class AvatarPool : public AnimationPool {
 public:
  static constexpr std::uint32_t DEFAULT_COLOR = 0x919597;
  static std::uint32_t getColor(int index);  // of the disc behind a preset avatar

  explicit AvatarPool(double scale = 1) {
    startScale = 0.01;
    endScale = scale;
  }

  std::shared_ptr<SelectableAvatarIcon> getItem();
  void startApear(double delay = 0.06, Callback<> callback = nullptr);
  void releaseAll();  // the tiles are of no use afterwards

 private:
  void hide(const std::shared_ptr<SelectableAvatarIcon>& item);  // until its turn comes
  void onAppeared();

  std::vector<std::shared_ptr<SelectableAvatarIcon>> items_;
  Callback<> callback_;
};

}  // namespace quorbel
