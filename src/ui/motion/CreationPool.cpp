#include "ui/motion/CreationPool.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double STEP = 0.05;
}

void CreationPool::start() {
  if (_next) _next->cancel();
  step();
}

void CreationPool::step() {
  if (_queue.empty()) return dispatchEvent(COMPLETE);
  const Job job = _queue.back();
  _queue.pop_back();
  _done.push_back(job);
  job.creationCallback(job.fabric());
  _next = Stage::current()->clock()->delayCall({this, &CreationPool::step}, STEP);
}

void CreationPool::reset() {
  _queue.insert(_queue.end(), _done.rbegin(), _done.rend());
  _done.clear();
}

}  // namespace quorbel
