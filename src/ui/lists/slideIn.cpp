/*
 * Drops the row's running tweens, puts it at the edge at once and lets a single tween bring it in
 * after the delay.
 */
#include "ui/lists/slideIn.h"

#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

void slideIn(DisplayObject& row, double place, double edge, double delay) {
  constexpr double SECONDS = 0.35;
  const auto& clock = Stage::current()->clock();
  clock->removeTweens(&row);
  clock->tween(&row, SECONDS, "easeOut")->delay(delay).x(place);
  row.x(edge);
}

}  // namespace quorbel
