#include "app/gallery/GalleryPage.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "stage/Stage.h"
#include "ui/Pictures.h"
#include "ui/buttons/Button.h"
#include "ui/motion/AnimationPool.h"
#include "ui/motion/BlinkAnimation.h"
#include "ui/motion/ClickAnimation.h"
#include "ui/motion/FadeAnimation.h"
#include "ui/motion/ParticleAnim.h"
#include "ui/motion/ScaleAnimation.h"
#include "ui/motion/TemporaryJellyClickAnimation.h"
#include "ui/motion/ZoomAmination.h"

namespace quorbel {

namespace {

// A picture with the animations that move it, from when it is shown until the page is turned.
class Moved : public Sprite {
 public:
  explicit Moved(const char* texture, double size = 130) : texture_(texture), size_(size) {}
  Sprite& subject() const { return *subject_; }

  template <class Kind>
  std::shared_ptr<Kind> keep(std::shared_ptr<Kind> animation) {
    animation_ = animation;
    return animation;
  }
  void every(double seconds, std::function<void()> act) {
    auto call = Stage::current()->clock()->delayCall({this, act}, seconds, 0);
    addEventListener(REMOVED_FROM_STAGE, {this, [call] { call->cancel(); }});
    act();
  }

 protected:
  void build() override {
    auto box = make<Quad>(size_, size_);  // keeps its place on the page
    box->alpha(0);
    subject_ = make<Sprite>();
    auto image = picture(texture_);
    image->scale(0.85 * size_ / std::max(image->width(), image->height()));
    subject_->addChild(image);
    subject_->place((size_ - image->width()) / 2, (size_ - image->height()) / 2);
    addChild(box);
    addChild(subject_);
    addEventListener(REMOVED_FROM_STAGE, {this, [this] {
                                            if (animation_) animation_->dispose();
                                          }});
  }

 private:
  const char* texture_;
  double size_;
  SpritePtr subject_;
  std::shared_ptr<BaseAnimation> animation_;
};

template <class Kind>
GalleryPage::Sample pressed(const char* texture, const char* caption, bool breathes) {
  auto moved = make<Moved>(texture);
  auto press = moved->keep(make<Kind>());
  press->init(&moved->subject(), 0.8, Constants::TRANSITION_LIGHT_EASE_OUT_ELASTIC);
  if (breathes) press->start();
  moved->name(caption);
  return {moved, caption};
}

GalleryPage::Sample popping(const char* texture) {
  auto moved = make<Moved>(texture);
  auto pop = moved->keep(make<AppearAnimation>());
  moved->every(2, [pop, moved = moved.get(), in = false]() mutable {
    in = !in;
    pop->init(&moved->subject(), in ? 0.8 : 0.3, in ? "easeOutElastic" : "easeInBack");
    pop->startScale(in ? 0.1 : 1);
    pop->endScale(in ? 1 : 0.01);
    pop->start();
  });
  return {moved, "AppearAnimation"};
}

GalleryPage::Sample growing(const char* texture) {
  auto moved = make<Moved>(texture);
  auto grow = moved->keep(make<ScaleAnimation>());
  moved->every(1, [grow, moved = moved.get(), large = false]() mutable {
    large = !large;
    grow->init(&moved->subject(), 0.8, Constants::TRANSITION_HEAVY_EASY_OUT_BACK);
    grow->startScale(large ? 0.7 : 1);
    grow->endScale(large ? 1 : 0.7);
    grow->start();
  });
  return {moved, "ScaleAnimation"};
}

GalleryPage::Sample fading(const char* texture) {
  auto moved = make<Moved>(texture);
  auto fade = moved->keep(make<FadeAnimation>());
  moved->every(1.2, [fade, moved = moved.get(), seen = false]() mutable {
    fade->init(&moved->subject(), 0.8);
    seen = !seen;
    if (seen)
      fade->show();
    else
      fade->hide();
  });
  return {moved, "FadeAnimation"};
}

GalleryPage::Sample pulsing(const char* texture) {
  auto moved = make<Moved>(texture);
  auto pulse = moved->keep(make<ZoomAmination>());
  pulse->init(&moved->subject());
  pulse->start();
  return {moved, "ZoomAmination"};
}

GalleryPage::Sample shining() {
  auto moved = make<Moved>("avatar_background");
  auto& disc = static_cast<Image&>(*moved->subject().childAt(0));
  disc.color(0xFAAF42);
  auto light =
      moved->keep(make<BlinkAnimation>("avatar_background", Rectangle{0, 0, disc.width(), disc.height()}, 1));
  light->init(&moved->subject(), 0.9);
  light->startWithDelay(0.5);
  return {moved, "BlinkAnimation"};
}

// Six pictures, brought in one after another.
GalleryPage::Sample queued() {
  auto shelf = make<Sprite>();
  auto floor = make<Quad>(500, 90);
  floor->alpha(0);
  shelf->addChild(floor);
  auto pool = make<AnimationPool>(shelf);
  pool->startScale = 0.01;
  auto run = [pool, shelf = shelf.get()] {
    pool->clear();
    while (shelf->numChildren() > 1) shelf->removeChild(shelf->childAt(1), true);
    for (int i = 5; i >= 0; --i) {
      auto star = picture("star");
      star->color(0xFAAF42);
      star->scale(70 / star->width());
      pool->push(star);
      star->place(10 + i * 82, 10);
      pool->pushEndScale(star->scale());
    }
    pool->start(0.3);
  };
  auto call = Stage::current()->clock()->delayCall({pool.get(), run}, 3, 0);
  shelf->addEventListener(DisplayObject::REMOVED_FROM_STAGE, {shelf.get(), [pool, call] {
                                                                call->cancel();
                                                                pool->clear();
                                                              }});
  run();
  return {shelf, "AnimationPool"};
}

GalleryPage::Sample raining() {
  auto button = make<Button>("Pluie d’étoiles");
  auto stars = make<ParticleAnim>();
  button->addEventListener(BaseButton::CLICK, {button.get(), [stars] {
                                                 stars->place(Dimension::stageWidth() / 2.0, -10);
                                                 Stage::current()->addChild(stars);
                                                 stars->start(3);
                                               }});
  button->addEventListener(DisplayObject::REMOVED_FROM_STAGE, {button.get(), [stars] { stars->stop(true); }});
  return {button, "ParticleAnim"};
}

}  // namespace

void showAnimations(GalleryPage& page) {
  page.row({pressed<JellyClickAnimation>("icon_tick", "JellyClickAnimation", true),
            pressed<TemporaryJellyClickAnimation>("logo_mini", "Temporary…", false),
            pressed<ClickAnimation>("icon_cross", "ClickAnimation", false)});
  page.row({popping("icon_tick"), growing("logo_mini"), fading("icon_cross")});
  page.row({pulsing("icon_tick"), shining()});
  page.row({queued()});
  page.row({raining()});
}

}  // namespace quorbel
