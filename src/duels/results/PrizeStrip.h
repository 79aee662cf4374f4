#pragma once

#include "ui/layout/Stack.h"
#include "ui/motion/PopIn.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// What a game has brought, on a violet strip between golden lines that runs out to both sides of the page.
class PrizeStrip : public Sprite {
 public:
  static constexpr double HEIGHT = 158;
  explicit PrizeStrip(std::shared_ptr<Row> prize) : prize_(std::move(prize)) {}
  void centre();  // the prize, after it has changed
  // Light opens behind the prize. For a victory it leaps once it is counted, so many seconds later.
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
