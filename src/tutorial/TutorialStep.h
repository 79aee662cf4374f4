#pragma once

#include "core/SOEnum.h"
#include "core/SORepository.h"

namespace quorbel {

// Where the player stands in the tutorial: a phase from 0 to 26, or COUNT_PHASES once it is complete. Kept on
// the device with every change; what the server knows further on counts from the next start.
class TutorialStep {
 public:
  static constexpr int COUNT_PHASES = 27;
  static constexpr const char* KEY = SOEnum::PAHSE_SO_NAME;
  explicit TutorialStep(SORepository store) : store_(std::move(store)) {}

  int phase() const { return phase_; }
  int remotePhase() const { return remotePhase_; }  // the furthest one that the server or this run has seen
  bool isComplete() const { return phase_ >= COUNT_PHASES; }

  void load();
  void begin(int phase) { phase_ = phase; }  // without keeping it
  int nextPhase();                           // -1: there is none any more
  void phase(int v);
  void remotePhase(int v);  // announced by the server; the phase stays
  void force(int v);        // both, further back too

 private:
  void save();

  SORepository store_;
  int phase_ = 0, remotePhase_ = 0;
};

}  // namespace quorbel
