#pragma once

#include <optional>

#include "shop/bonus/BonusDefiIconWithStar.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// The duel bonuses offered before a duel: those on sale and those that the player holds. Raises "complete"
// when all have come in.
class BonusBar : public Sprite {
 public:
  static constexpr double HEIGHT = 178;

  void setup(const std::optional<std::vector<int>>& types = std::nullopt);  // kinds of bonus; none: both
  void appear(double delay = 0);                                            // disabled until enabled()
  void hide(double delay = 0);
  void enabled(bool v);
  void setEnable(bool value, int bonusType);                    // answers taps, and looks so
  void setTouchable(bool value, int bonusType);                 // can be touched, and looks so
  std::optional<Rectangle> getItemBounds(int bonusType) const;  // on the stage
  void update();                                                // the numbers held
  void destroy();

 protected:
  void build() override;

 private:
  void run(double delay, double from, double to, const char* easing);
  void onComplete();

  std::vector<std::shared_ptr<BonusDefiIconWithStar>> icons_;
  std::shared_ptr<AnimationPool> pool_;
  bool leaving_ = false;
};

}  // namespace quorbel
