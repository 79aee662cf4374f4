#pragma once

#include <string>
#include <vector>

#include "core/AbstractModel.h"
#include "core/DelayCall.h"

namespace quorbel {

// Loads and shows full-screen adverts. At most one is loaded at a time; whoever asks next gets it, even if it
// was loaded for another place in the game. Each request is answered within LIMIT, whatever the advert
// service does, and at once on a system without adverts. The game's sound is off while an advert is shown.
class AdManager : public AbstractModel {
 public:
  static constexpr double LIMIT = 15000;  // milliseconds
  // The places in the game where adverts are shown. AdUnit knows which advert belongs to each.
  static constexpr const char *AD_START = "ad_start", *AD_REWARD = "ad_reward",
                              *AD_MULTIPLAYER = "ad_multiplayer", *AD_SHOP = "ad_shop",
                              *AD_DOUBLE = "ad_double";

  static AdManager& instance();  // the first call also loads an advert for AD_START
  bool hasFetchedAd() const;
  bool isFetchInProgress() const { return loading_; }
  bool isShowing() const { return showing_; }
  // Loads an advert, unless there is one already. The callback hears whether one is ready.
  void fetchAd(const std::string& place, Callback<bool> callback = nullptr);
  // The same for a player who is waiting: a popup tells him so. With `wants`, another popup tells him if
  // there is no advert.
  void fetchForPlayer(const std::string& place, Callback<bool> callback, bool wants = true);
  void clearFetchCallback(const Object* owner);     // drops the callbacks of `owner`
  void showFetchedAd(Callback<> closed = nullptr);  // does nothing while no advert is ready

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

  std::shared_ptr<DelayCall> limit_;  // gives up on an advert that takes too long to load
  std::vector<Waiter> waiters_;
  Callback<> closed_;
  bool loading_ = false, showing_ = false;
};

}  // namespace quorbel
