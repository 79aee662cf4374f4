#include "play/question/ovation.h"

#include "core/Dimension.h"
#include "duels/results/Fans.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

void ovation(Sprite& screen, double floor, double joy) {
  constexpr double HIDDEN = 260, LOWEST = 90, RISES = 0.3, STAYS = 1.6, SINKS = 0.4;
  const double scale = Dimension::relativeScale();
  auto& clock = *Stage::current()->clock();
  const auto fans = make<Fans>(true);
  fans->y(floor + HIDDEN * scale);
  screen.addChildAt(fans, 0);
  clock.tween(fans.get(), RISES, "easeOutBack")->y(floor + LOWEST * scale * (1 - joy));
  auto sinks = clock.tween(fans.get(), SINKS, "easeIn");
  sinks->delay(STAYS).y(floor + HIDDEN * scale);
  sinks->onComplete = {fans.get(), [fans = fans.get()] { fans->removeFromParent(true); }};
  fans->cheer(clock);
}

}  // namespace quorbel
