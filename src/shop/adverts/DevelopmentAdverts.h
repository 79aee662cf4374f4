#pragma once

#include "core/DelayCall.h"
#include "device/Adverts.h"

namespace quorbel {

// Test adverts for an armchair that nobody sells, to try out what the game does with real ones.
class DevelopmentAdverts : public Adverts {
 public:
  // Decides what becomes of adverts from now on: "play", "fail" (none can be loaded), "silent" (requests are
  // never answered) or "none" (a system without adverts). Returns false for any other word.
  static bool plan(const std::string& word);
  static void playUnlessPlanned();

  bool isSupported() const override { return true; }
  bool needsNetwork() const override { return false; }
  bool isReady() const override { return ready_; }
  void load(const std::string& unit, Callback<bool> done) override;
  void show(Callback<> closed) override;

 private:
  std::shared_ptr<DelayCall> loading_;
  bool ready_ = false;
};

}  // namespace quorbel
