#pragma once

#include "device/Adverts.h"

namespace quorbel {

// An advert service whose answers the test gives.
class ScriptedAdverts : public Adverts {
 public:
  static ScriptedAdverts& install() {
    auto adverts = std::make_unique<ScriptedAdverts>();
    auto& used = *adverts;
    use(std::move(adverts));
    return used;
  }
  ~ScriptedAdverts() override = default;

  int loads = 0, shown = 0;
  void answer(bool ready) {
    isReady_ = ready;
    done_(ready);
  }

  bool isSupported() const override { return true; }
  bool isReady() const override { return isReady_; }
  void load(const std::string&, Callback<bool> done) override {
    ++loads;
    done_ = std::move(done);
  }
  void show(Callback<> closed) override {
    ++shown;
    isReady_ = false;
    closed();
  }

 private:
  bool isReady_ = false;
  Callback<bool> done_;
};

}  // namespace quorbel
