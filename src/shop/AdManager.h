#pragma once

#include <string>

#include "core/AbstractModel.h"
#include "device/Timer.h"

namespace quorbel {

// Adverts between two screens, at most one of them loaded. Whoever asks for one is answered within LIMIT,
// whatever the advert service does; where there is none, at once.
class AdManager : public AbstractModel {
 public:
  static constexpr double LIMIT = 15000;  // milliseconds

  static AdManager& instance();
  bool hasFetchedAd() const;
  bool isFetchInProgress() const { return loading_; }
  void fetchAd(const std::string& place, Callback<bool> callback = nullptr);  // true: one is ready
  // The same for a player who waits for it: a popup says so, another one that there is none.
  void fetchForPlayer(const std::string& place, Callback<bool> callback);
  // Of the load that runs: its answer goes there instead, or to nobody.
  void setFetchCallback(Callback<bool> callback) { fetched_ = std::move(callback); }
  void clearFetchCallback() { fetched_ = {}; }
  void showFetchedAd(Callback<> closed = nullptr);  // nothing while none is ready

 protected:
  void build() override;

 private:
  void answer(bool ready);

  std::shared_ptr<Timer> limit_;  // of the load that runs
  Callback<bool> fetched_;
  bool loading_ = false;
};

}  // namespace quorbel
