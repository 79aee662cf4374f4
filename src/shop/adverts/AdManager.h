#pragma once

#include <string>
#include <vector>

#include "core/AbstractModel.h"
#include "core/DelayCall.h"

namespace quorbel {

// Adverts between two screens. At most one is loaded; whoever asks next gets it, even if it was loaded for
// another place. Each request is answered within LIMIT whatever the advert service does, and at once where
// there are no adverts. The game is silent while one is shown.
class AdManager : public AbstractModel {
 public:
  static constexpr double LIMIT = 15000;  // milliseconds
  // The places, each with an advert of its own; see AdUnit.
  static constexpr const char *AD_START = "ad_start", *AD_REWARD = "ad_reward",
                              *AD_MULTIPLAYER = "ad_multiplayer", *AD_SHOP = "ad_shop",
                              *AD_DOUBLE = "ad_double";

  static AdManager& instance();  // the first access loads one for the start of a game
  bool hasFetchedAd() const;
  bool isFetchInProgress() const { return loading_; }
  bool isShowing() const { return showing_; }
  void fetchAd(const std::string& place, Callback<bool> callback = nullptr);  // true: one is ready
  // The same for a player who waits for it: a popup says so. If he `wants` it, another one says that there is
  // none.
  void fetchForPlayer(const std::string& place, Callback<bool> callback, bool wants = true);
  void clearFetchCallback(const Object* owner);     // he waits no longer
  void showFetchedAd(Callback<> closed = nullptr);  // nothing while none is ready

 protected:
  void build() override;

 private:
  struct Waiter {
    Callback<bool> callback;
    bool seesPopup = false, wants = false;
  };

  void fetch(const std::string& place, Waiter waiter);
  void answer(bool ready);
  void tell(const Waiter& waiter, bool ready);
  void onActivate();
  void onClosed();

  std::shared_ptr<DelayCall> limit_;  // of the load that runs; it waits while the player is away
  std::vector<Waiter> waiters_;
  Callback<> closed_;
  bool loading_ = false, showing_ = false;
};

}  // namespace quorbel
