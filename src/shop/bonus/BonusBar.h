#pragma once

#include <optional>

#include "shop/bonus/BonusDefiIconWithStar.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

// The duel bonuses that the player can use before a duel: those on sale and those that he holds. Raises
// "complete" when the last icon has appeared.
class BonusBar : public Sprite {
 public:
  static constexpr double HEIGHT = 178;

  void setup(const std::optional<std::vector<int>>& types = std::nullopt);  // by default both duel bonuses
  void appear(double delay = 0);  // the icons stay disabled until enabled(true)
  void hide(double delay = 0);
  void enabled(bool v);
  void setEnable(bool value, int bonusType);     // enables the icon, or disables and greys it
  void setTouchable(bool value, int bonusType);  // lets touches through, or blocks and greys it
  std::optional<Rectangle> getItemBounds(int bonusType) const;  // on the stage
  void update();                                                // shows anew how many the player holds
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
