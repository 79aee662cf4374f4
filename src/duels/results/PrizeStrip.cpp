#include "duels/results/PrizeStrip.h"

#include "duels/results/Ribbon.h"
#include "stage/Stage.h"
#include "ui/layout/DesignPage.h"

namespace quorbel {

namespace {
constexpr double WIDTH = DesignPage::WIDTH, RAYS = 560, FAINT = 0.55;
}

void PrizeStrip::build() {
  touchable(false);
  rays_ = make<Sunburst>(RAYS);
  rays_->place(WIDTH / 2, HEIGHT / 2);
  rays_->alpha(FAINT);
  auto window = make<Sprite>();
  window->clipRect(Rectangle{0, 0, WIDTH, HEIGHT});
  window->addChild(rays_);
  addChildren(make<Ribbon>(HEIGHT), window, prize_);
  centre();
  popIn_->addHero(prize_);
}

void PrizeStrip::centre() {
  prize_->arrange();
  const Point middle = prize_->bounds(this).centre();
  prize_->place(prize_->x() + WIDTH / 2 - middle.x, prize_->y() + HEIGHT / 2 - middle.y);
}

void PrizeStrip::present(bool isVictory, double counted) {
  rays_->shine();
  popIn_->start();
  if (isVictory) Stage::current()->clock()->delayCall({this, &PrizeStrip::land}, counted);
}

// Light flashes up behind it: nothing flies between the digits.
void PrizeStrip::land() {
  constexpr double FLASH = 0.8;
  if (!stage()) return;
  popIn_->leap();
  rays_->alpha(1);
  Stage::current()->clock()->tween(rays_.get(), FLASH)->alpha(FAINT);
}

Rectangle PrizeStrip::ownBounds() const { return {0, 0, WIDTH, HEIGHT}; }

}  // namespace quorbel
