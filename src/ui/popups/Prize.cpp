#include "ui/popups/Prize.h"

#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double FAR = 1000;  // the present's lid flies out of the stage
constexpr double RAYS = 560, LARGE = 1.25, LEAPS = 0.5;
constexpr double WAITS = 2, OPENS = 0.3;  // seconds
constexpr double MOUTH = 0.75;            // of its height: where things leap out
constexpr int GOLDEN = 5;
}  // namespace

void Prize::build() {
  touchable(false);
  rays_ = make<Sunburst>(RAYS);
  rays_->y(-thing_->height() / 2);
  holder_ = make<Sprite>();
  holder_->addChild(thing_);
  thing_->place(-thing_->width() / 2, -thing_->height());
  present_ = make<GiftBox>();
  present_->scale(LARGE);
  present_->place(-LARGE * GiftBox::WIDTH / 2, -LARGE * GiftBox::HEIGHT);
  auto window = make<Sprite>();
  window->clipRect(Rectangle{-FAR, -FAR, 2 * FAR, FAR});
  window->addChild(present_);
  addChildren(rays_, holder_, window);
}

void Prize::wrap() {
  if (opening_) opening_->cancel();
  rays_->visible(false);
  holder_->visible(false);
  present_->close(GOLDEN);
  present_->shiver(WAITS);
}

void Prize::unwrap() {
  wrap();
  opening_ = Stage::current()->clock()->delayCall({this, &Prize::open}, OPENS);
}

void Prize::open() {
  if (!stage()) return;
  present_->open();
  if (opened) opened(toGlobal({0, -MOUTH * thing_->height()}));
  opening_ = Stage::current()->clock()->delayCall({this, &Prize::show}, GiftBox::GONE);
}

void Prize::show() {
  rays_->visible(true);
  rays_->shine();
  holder_->visible(true);
  holder_->scale(0.2);
  auto leap = make<Tween>(holder_.get(), LEAPS, "easeOutBack");
  leap->scale(1);
  Stage::current()->clock()->add(leap);
}

void Prize::cheer() {
  if (holder_->visible()) celebrate(*holder_, 1.4);
}

}  // namespace quorbel
