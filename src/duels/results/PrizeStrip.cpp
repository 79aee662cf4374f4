#include "duels/results/PrizeStrip.h"

#include "duels/results/Ribbon.h"
#include "stage/Stage.h"
#include "ui/layout/DesignPage.h"
#include "ui/motion/Verdict.h"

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
  constexpr double NEAR = 0.5;  // clear of the words around
  rays_->shine();
  popIn_->start();
  const auto celebration = [this] { celebrate(*prize_, NEAR); };
  if (isVictory) Stage::current()->clock()->delayCall({this, celebration}, counted);
}

Rectangle PrizeStrip::ownBounds() const { return {0, 0, WIDTH, HEIGHT}; }

}  // namespace quorbel
