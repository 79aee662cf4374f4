#pragma once

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "device/Timer.h"

namespace quorbel {

class PurchaseManager;

// Which extensions of the gauge the player holds, and how long the temporary one lasts. The shop owns it and
// knows their sizes. Every change is kept and told by "ExtensionEneryNote".
class ExtensionEnergyController : public AbstractModel {
 public:
  static constexpr int S_NON_ACTIVE = 0, S_TEMP_ACTIVE = 1, S_PERM_ACTIVE = 2, S_BOTH_ACTIVE = 3;
  explicit ExtensionEnergyController(PurchaseManager& shop) : shop_(shop) {}

  int state() const;
  double percent() const;                  // left of the extension: 0 to 1; the permanent one is always full
  double total() const { return total_; }  // of the temporary one, in milliseconds
  Callback<double> updateCallback;         // hears it whenever it changes

  void activateTemporary();               // one period more
  void actiatePermanent() { changed(); }  // now that the player holds it
  void changed();
  void deactivate();  // the temporary one
  void deactivatePermanent();
  // What the server says about the player's extensions. It can't end one that is his own, see AppBonuses, and
  // only a progression that he has chosen ends a permanent one.
  void update(const Value& bonuses, bool isChosenProgression);
  void updateTemporary(const Value& bonuses);
  void updatePermanent(const Value& bonuses, bool isChosenProgression);

 protected:
  void build() override;

 private:
  void load();
  void elapse(double milliseconds);
  void startTemporary();
  void save();

  PurchaseManager& shop_;
  SORepository store_{SOEnum::ERENGY_BONUS_SO_NAME};
  std::shared_ptr<Timer> countdown_;
  bool isRunning_ = false;       // the temporary one
  double total_ = 0, left_ = 0;  // of the temporary one, in milliseconds
};

}  // namespace quorbel
