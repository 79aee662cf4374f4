#pragma once

#include "core/Logger.h"
#include "device/Timer.h"
#include "device/Value.h"
#include "shop/store/IInAppPurchases.h"
#include "shop/store/OpenPurchases.h"

namespace quorbel {

// Base of the stores. It gives up on requests that are never answered, and keeps the record of purchases that
// were paid for but haven't taken effect yet.
class AbstractInAppPurchase : public IInAppPurchases {
 public:
  static constexpr double PATIENCE = 15000;  // milliseconds

  void init(const IDs& ids, Callback<> ready = nullptr) override;
  bool buy(const std::string& /*id*/) override { return false; }
  bool getProducts(const IDs& /*ids*/) override { return false; }
  void restore() override {}
  void settle(const std::string& number) override { open_.settle(number); }
  void stop() override {}
  virtual void setNonConsumable(const IDs& /*ids*/) {}  // these can be bought only once, and restored
  void activateTimer();                                 // gives an open request its whole time again
  void deactivateTimer();

 protected:
  void build() override;
  virtual void onTimerCompleate();
  void begin() { _inProcess = _isBuying = true; }  // when a purchase or a restore begins
  void beginProducts() { _inProcess = true; }
  void end();
  void dispatchError(const Value& data) { dispatchEvent(InAppEvents::ERROR, data); }
  void fail(const std::string& message, const std::string& id = "");
  void failProducts(const std::string& message);
  void report(const std::string& number);  // raises the event of a paid purchase, if it is this player's
  template <class... Words>
  void log(const Words&... words) const {
    Logger::logToFile("[InAppPurchases]", words...);
  }

  bool _inited = false, _inProcess = false, _isBuying = false;
  std::string _cashID;  // the product to buy as soon as the store is ready
  IDs _IDs;
  Callback<> _initCompleteCallback;
  OpenPurchases open_;

 private:
  std::shared_ptr<Timer> _timer;
};

}  // namespace quorbel
