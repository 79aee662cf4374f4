#include "ui/motion/BlinkAnimation.h"

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double SEEN = 0.48;  // of the time: then the light is on its way, else out of sight
}

void BlinkAnimation::init(DisplayObject* target, double time, const std::string& transition,
                          CompleteCallback completeCallback) {
  if (light_) light_->removeFromParent(true);
  BaseAnimation::init(target, time, transition, std::move(completeCallback));
  light_ = make<Gleam>(textureNamed(textureName_), viewPort_);
}

void BlinkAnimation::start() {
  auto* container = dynamic_cast<Sprite*>(target());
  if (!container) return;
  clock_ = 0;
  container->addChild(light_);
  BaseAnimation::start();
}

void BlinkAnimation::startWithDelay(double delay) {
  wait_ = delay;
  light_->at(0);
  start();
}

void BlinkAnimation::stop() {
  BaseAnimation::stop();
  if (light_) light_->removeFromParent();
}

void BlinkAnimation::viewPort(const Rectangle& v) {
  viewPort_ = v;
  if (light_) light_->area(v);
}

// The light begins slowly, shoots over the middle and slows down again as it leaves.
void BlinkAnimation::advanceTime(double seconds) {
  if (!target() || (clock_ == 0 && !target()->awake())) return;
  if (wait_ > 0) {
    wait_ -= seconds;
    return;
  }
  clock_ += seconds;
  const double done = clock_ / (_time * SEEN);
  light_->at(done * done * (3 - 2 * done));
  if (done < 1) return;
  light_->at(0);
  clock_ = 0;
  wait_ = pause_;
}

}  // namespace quorbel
