#include "ui/popups/Prize.h"

#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double FAR = 1000;  // the present's lid flies out of the stage
constexpr double RAYS = 560, LARGE = 1.25;
constexpr double WAITS = 2, OPENS = 0.3, LEAPS = 0.5, LANDS = 0.3, FADES = 0.35;  // seconds
constexpr double BRIM = 140, FLASH = 300;                                         // the open box's; across
constexpr std::uint32_t BRIGHT = 0xFFF7D0;
constexpr double MOUTH = 0.75;  // of its height: where things leap out
constexpr double RESTS = -10;   // higher than the box, whose foot is hidden: all of it is seen
constexpr int GOLDEN = 5;
}  // namespace

void Prize::build() {
  touchable(false);
  rays_ = make<Sunburst>(RAYS);
  rays_->y(-thing_->height() / 2);
  flash_ = picture("soft_disc");
  flash_->color(BRIGHT);
  flash_->centrePivot();
  flash_->y(-BRIM);
  holder_ = make<Sprite>();
  holder_->addChild(thing_);
  thing_->place(-thing_->width() / 2, -thing_->height());
  present_ = make<GiftBox>();
  present_->scale(LARGE);
  present_->place(-LARGE * GiftBox::WIDTH / 2, -LARGE * GiftBox::HEIGHT);
  auto window = make<Sprite>();
  window->clipRect(Rectangle{-FAR, -FAR, 2 * FAR, FAR});
  window->addChild(present_);
  addChildren(rays_, flash_, window, holder_);
}

void Prize::wrap() {
  if (opening_) opening_->cancel();
  reveal(false);
  present_->close(GOLDEN);
  present_->shiver(WAITS);
}

void Prize::reveal(bool isOpen) {
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{rays_, flash_, holder_})
    part->visible(isOpen);
}

void Prize::unwrap() { opening_ = Stage::current()->clock()->delayCall({this, &Prize::open}, OPENS); }

void Prize::takeAway() { present_->sink(); }

// The box stands until what was in it hides it.
void Prize::open() {
  if (!stage()) return;
  present_->open(LANDS);
  if (opened) opened(toGlobal({0, -MOUTH * thing_->height()}));
  reveal(true);
  rays_->shine();
  auto& clock = *Stage::current()->clock();
  flash_->alpha(1);
  flash_->scale(FLASH / flash_->ownBounds().width);
  clock.tween(flash_.get(), FADES)->delay(LANDS).alpha(0);
  holder_->y(-BRIM);
  holder_->scale(0.2);
  clock.tween(holder_.get(), LEAPS, "easeOutBack")->scale(1);
  clock.tween(holder_.get(), LANDS, "easeIn")->y(RESTS);
}

void Prize::cheer() {
  if (holder_->visible()) celebrate(*holder_, 1.4);
}

}  // namespace quorbel
