#pragma once

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "device/Timer.h"

namespace quorbel {

class PurchaseManager;

// Knows which extensions of the gauge the player has, and how long the temporary one still lasts. Their sizes
// are known to PurchaseManager, its owner. Every change is saved and told by an ExtensionEnergyNote.
class ExtensionEnergyController : public AbstractModel {
 public:
  static constexpr int S_NON_ACTIVE = 0, S_TEMP_ACTIVE = 1, S_PERM_ACTIVE = 2, S_BOTH_ACTIVE = 3;
  explicit ExtensionEnergyController(PurchaseManager& shop) : shop_(shop) {}

  int state() const;
  double percent() const;  // how much of the extension's time is left, 0 to 1; always 1 for a permanent one
  double total() const { return total_; }  // how long the temporary one lasts in all, in milliseconds
  Callback<double> updateCallback;         // gets percent() whenever it changes

  void activateTemporary();               // begins the temporary one, or makes it last one period longer
  void actiatePermanent() { changed(); }  // tells that the player has the permanent one now
  void changed();                         // saves the state and tells it
  void deactivate();                      // ends the temporary one
  void deactivatePermanent();
  // Take over what the server says about the player's extensions. It can't end one that AppBonuses holds as
  // the player's own, and ends a permanent one only if the player has chosen another account's progress.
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
  bool isRunning_ = false;       // whether the player has the temporary one
  double total_ = 0, left_ = 0;  // of the temporary one, in milliseconds
};

}  // namespace quorbel
