#pragma once

#include "device/Adverts.h"
#include "shop/adverts/RewardingManager.h"

namespace quorbel {

// An advert service that answers what the test wants.
class ScriptedAdverts : public Adverts {
 public:
  static ScriptedAdverts& install() {
    auto adverts = std::make_unique<ScriptedAdverts>();
    auto& used = *adverts;
    use(std::move(adverts));
    RewardingManager::instance().limits(
        {limit(RewardEnum::GROUP_COMMON), limit(RewardEnum::GROUP_DOUBLE_WIN)});
    return used;
  }
  ~ScriptedAdverts() override = default;

  static constexpr int ALLOWED = 2;  // adverts a day, for each kind of reward
  int loads = 0, shown = 0;
  bool staysOpen = false;  // an advert stays open until close()
  void close() { std::exchange(closed_, {})(); }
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
    closed_ = std::move(closed);
    if (!staysOpen) close();
  }

 private:
  static Value limit(int group) { return Value::Map{{"type", group}, {"time", 24}, {"count", ALLOWED}}; }

  Callback<> closed_;
  bool isReady_ = false;
  Callback<bool> done_;
};

}  // namespace quorbel
