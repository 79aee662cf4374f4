#include "ui/motion/AnimationPool.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {

double takeLast(std::vector<double>& scales, double otherwise) {
  if (scales.empty()) return otherwise;
  const double scale = scales.back();
  scales.pop_back();
  return scale;
}

}  // namespace

void AnimationPool::start(double delay) {
  _complete = false;
  if (_next) _next->cancel();
  if (delay <= 0) return step();
  _next = Stage::current()->clock()->delayCall({this, &AnimationPool::step}, delay);
}

void AnimationPool::step() {
  if (_queue.empty()) return;
  const auto object = _queue.back();
  _queue.pop_back();
  if (auto container = _container.lock(); container && object->parent() != container.get())
    container->addChild(object);
  object->visible(true);

  auto animation = make<AppearAnimation>(takeLast(_endScales, endScale), layoutToCenter, _needSounds);
  animation->startScale(takeLast(_startScales, startScale));
  animation->init(object.get(), time, transitions,
                  {this, [this, last = _queue.empty()](BaseAnimation& ended) {
                     onAppeared(sharedOf(static_cast<AppearAnimation*>(&ended)), last);
                   }});
  _running.push_back(animation);
  animation->start();
  _next = Stage::current()->clock()->delayCall({this, &AnimationPool::step}, delay);
}

void AnimationPool::onAppeared(const std::shared_ptr<AppearAnimation>& animation, bool last) {
  std::erase(_running, animation);
  animation->dispose();
  if (!last) return;
  _complete = true;
  dispatchEvent(COMPLETE);
}

void AnimationPool::clear() {
  animName.clear();
  _complete = true;
  if (_next) _next->cancel();
  for (const auto& animation : std::exchange(_running, {})) {
    animation->resetTarget();
    animation->dispose();
  }
  _queue.clear();
  _startScales.clear();
  _endScales.clear();
}

void AnimationPool::forceComplete() {
  clear();
  dispatchEvent(COMPLETE);
}

}  // namespace quorbel
