#pragma once

#include "ui/layout/Stack.h"
#include "ui/motion/PopIn.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// Shows what the player has won in a game, on a Ribbon that is as wide as the page.
class PrizeStrip : public Sprite {
 public:
  static constexpr double HEIGHT = 158;
  explicit PrizeStrip(std::shared_ptr<Row> prize) : prize_(std::move(prize)) {}
  void centre();  // centres the prize, after it has changed
  // Opens rays of light behind the prize. After a victory the prize leaps when its number has counted up,
  // which takes `counted` seconds.
  void present(bool isVictory, double counted);
  Rectangle ownBounds() const override;

 protected:
  void build() override;

 private:
  void land();

  std::shared_ptr<Row> prize_;
  std::shared_ptr<Sunburst> rays_;
  const std::shared_ptr<PopIn> popIn_ = make<PopIn>();
};

}  // namespace quorbel
