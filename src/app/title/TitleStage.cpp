#include "app/title/TitleStage.h"

#include <algorithm>
#include <utility>

#include "core/Dimension.h"
#include "stage/Tween.h"
#include "ui/Studio.h"

namespace quorbel {

namespace {
constexpr double PODIUM_FOOT = 716, STUDIO = 1.109375;  // in the studio's picture, and its scale
constexpr double CARPET = 0.8;  // of its width: the armchair hides it from between the legs of the cast
}  // namespace

TitleStage::TitleStage(Sprite& screen, DisplayPtr chair) : chair_(std::move(chair)) {
  carpet_ = make<Carpet>(Studio::scale() / STUDIO);
  carpet_->scaleX(CARPET * carpet_->scaleX());
  carpet_->place((Dimension::stageWidth() - carpet_->width()) / 2, PODIUM_FOOT * Studio::scale());
  audience_ = make<Audience>();
  screen.addChildAt(carpet_, 0);  // below whoever stands there
  screen.addChildren(chair_, audience_);
  stand(false);
}

void TitleStage::stand(bool there) {
  carpet_->visible(there);
  audience_->visible(there);
}

void TitleStage::welcome(AnimationClock& clock) {
  constexpr double UNROLLS = 0.4, COMES = 0.2, CHEERS = 2.4, HOPS = 0.16, HIGH = 0.12;
  stand(true);
  const double floor = chair_->y();
  clock.tween(carpet_.get(), UNROLLS, "easeOut")->value(0, 1, [this](double length) {
    carpet_->unroll(length);
  });
  audience_->y(crowd_ + Audience::tall());
  clock.tween(audience_.get(), COMES, "easeOut")->y(crowd_);
  clock.tween(audience_.get(), CHEERS)->value(0, 1, [this](double way) {
    audience_->jump(way * CHEERS, std::min(1.0, 2 - 2 * way));
  });
  // It stretches on its feet, which stay behind the audience.
  clock.tween(chair_.get(), HOPS, "easeOut")->y(floor - HIGH * chair_->height()).scaleY(1 + HIGH);
  clock.tween(chair_.get(), HOPS, "easeIn")->delay(HOPS).y(floor).scaleY(1);
}

void TitleStage::leave(AnimationClock& clock, double delay) {
  constexpr double SECONDS = 0.4, BEYOND = 0.1;  // of the armchair's height
  const double height = Dimension::stageHeight();
  for (const auto& [part, to] :
       {std::pair<DisplayObject*, double>{chair_.get(), height + BEYOND * chair_->height()},
        {carpet_.get(), height}}) {
    clock.tween(part, SECONDS, "easeIn")->delay(delay).y(to);
  }
}

void TitleStage::keepClear(double bottom) {
  constexpr double AIR = 6;
  const double height = Dimension::stageHeight();
  crowd_ = std::max(height, bottom + AIR * Dimension::relativeScale() + Audience::tall());
  audience_->y(crowd_);
}

}  // namespace quorbel
