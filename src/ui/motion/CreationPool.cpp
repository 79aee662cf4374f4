/*
 * Runs one job per step and has the clock call the next step, until a step finds none left.
 */
#include "ui/motion/CreationPool.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double STEP = 0.05;
}

void CreationPool::start() {
  if (next_) next_->cancel();
  step();
}

void CreationPool::step() {
  if (queue_.empty()) return dispatchEvent(COMPLETE);
  const Job job = queue_.back();
  queue_.pop_back();
  done_.push_back(job);
  job.creationCallback(job.fabric());
  next_ = Stage::current()->clock()->delayCall({this, &CreationPool::step}, STEP);
}

void CreationPool::reset() {
  // If C and B of A, B, C have run, done_ holds C, B; reversed behind A it gives A, B, C again.
  queue_.insert(queue_.end(), done_.rbegin(), done_.rend());
  done_.clear();
}

}  // namespace quorbel
