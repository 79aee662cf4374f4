#pragma once

#include <string>

#include "device/EventDispatcher.h"

namespace quorbel {

// Adverts between two screens. This system has none, so nobody ever waits for one.
class AdManager : public EventDispatcher {
 public:
  static AdManager& instance() {
    static const auto manager = make<AdManager>();
    return *manager;
  }
  bool hasFetchedAd() const { return false; }
  bool isFetchInProgress() const { return false; }
  void setFetchCallback(Callback<bool>) {}
  void fetchAd(const std::string& /*place*/, Callback<bool> callback = nullptr) { callback(false); }
  void showFetchedAd(Callback<> /*closed*/ = nullptr) {}  // nothing while none is ready
};

}  // namespace quorbel
