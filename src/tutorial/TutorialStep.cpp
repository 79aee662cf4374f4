#include "tutorial/TutorialStep.h"

#include <algorithm>

namespace quorbel {

namespace {
int inRange(std::int64_t phase) {
  return int(std::clamp<std::int64_t>(phase, 0, TutorialStep::COUNT_PHASES));
}
}  // namespace

void TutorialStep::load() {
  store_.keepCopy(KEY);
  phase_ = inRange(store_.load(KEY)["phase"].integer(0));
  remotePhase_ = 0;
}

int TutorialStep::nextPhase() {
  const bool wasLast = isComplete();
  phase(phase_ + 1);
  return wasLast || isComplete() ? -1 : phase_;
}

void TutorialStep::phase(int v) {
  phase_ = inRange(v);
  remotePhase_ = std::max(remotePhase_, phase_);
  save();
}

void TutorialStep::remotePhase(int v) {
  remotePhase_ = inRange(v);
  save();
}

void TutorialStep::force(int v) {
  remotePhase_ = inRange(v);
  phase(v);
}

void TutorialStep::save() { store_.save(Value::Map{{"phase", std::max(phase_, remotePhase_)}}, KEY); }

}  // namespace quorbel
