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
  auto unrolls = make<Tween>(carpet_.get(), UNROLLS, "easeOut");
  unrolls->value([] { return 0.0; }, [this](double length) { carpet_->unroll(length); }, 1);
  audience_->y(crowd_ + Audience::tall());
  auto comes = make<Tween>(audience_.get(), COMES, "easeOut");
  comes->y(crowd_);
  // It stretches on its feet, which stay behind the audience.
  auto up = make<Tween>(chair_.get(), HOPS, "easeOut"), down = make<Tween>(chair_.get(), HOPS, "easeIn");
  up->y(floor - HIGH * chair_->height()).scaleY(1 + HIGH);
  down->delay(HOPS).y(floor).scaleY(1);
  auto cheers = make<Tween>(audience_.get(), CHEERS);
  cheers->value([] { return 0.0; },
                [this](double way) { audience_->jump(way * CHEERS, std::min(1.0, 2 - 2 * way)); }, 1);
  for (const auto& tween : {unrolls, comes, cheers, up, down}) clock.add(tween);
}

void TitleStage::leave(AnimationClock& clock, double delay) {
  constexpr double SECONDS = 0.4, BEYOND = 0.1;  // of the armchair's height
  const double height = Dimension::stageHeight();
  for (const auto& [part, to] :
       {std::pair<DisplayObject*, double>{chair_.get(), height + BEYOND * chair_->height()},
        {carpet_.get(), height}}) {
    auto away = make<Tween>(part, SECONDS, "easeIn");
    away->delay(delay).y(to);
    clock.add(away);
  }
}

void TitleStage::keepClear(double bottom) {
  constexpr double AIR = 6;
  const double height = Dimension::stageHeight();
  crowd_ = std::max(height, bottom + AIR * Dimension::relativeScale() + Audience::tall());
  audience_->y(crowd_);
}

}  // namespace quorbel
