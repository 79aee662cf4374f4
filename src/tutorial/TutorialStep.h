#pragma once

#include "core/SOEnum.h"
#include "core/SORepository.h"

namespace quorbel {

// The phase that the player has reached: 0 to 26, or COUNT_PHASES once the tutorial is complete. Every change
// is saved on the device. If the server knows a later phase, that counts from the next start at the latest.
class TutorialStep {
 public:
  static constexpr int COUNT_PHASES = 27;
  static constexpr const char* KEY = SOEnum::PAHSE_SO_NAME;
  explicit TutorialStep(SORepository store) : store_(std::move(store)) {}

  int phase() const { return phase_; }
  int remotePhase() const { return remotePhase_; }  // the latest phase that the server or this run has seen
  bool isComplete() const { return phase_ >= COUNT_PHASES; }

  void load();
  void begin(int phase) { phase_ = phase; }  // doesn't save it
  int nextPhase();                           // returns the new phase, or -1 when the tutorial is complete
  void phase(int v);
  void remotePhase(int v);  // notes a phase that the server knows; phase() stays
  void force(int v);        // sets both, even to an earlier phase

 private:
  void save();

  SORepository store_;
  int phase_ = 0, remotePhase_ = 0;
};

}  // namespace quorbel
