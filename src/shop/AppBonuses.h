#pragma once

#include "core/SOEnum.h"
#include "shop/BonusRepository.h"

namespace quorbel {

// The inventory of bonuses: gifts of this device, and what was bought, which the server counts too. Gifts are
// used up first.
class AppBonuses {
 public:
  AppBonuses();
  void load();
  bool save();    // false: there is no room
  void reinit();  // gifts stay

  BonusRepository& local() { return local_; }    // gifts
  BonusRepository& remote() { return remote_; }  // bought

  int getValueFor(int type) const { return local_.getValueFor(type) + remote_.getValueFor(type); }
  int getMaxValueFor(int type) const;  // of the extensions: the larger one counts
  void setForceValueFor(int type, int value);
  int decValueFor(int type, int value);  // what the gifts didn't cover
  void setForceBonuses(const Value& purchases);

  bool isPayingUser() const { return isPayingUser_; }
  void isPayingUser(bool value);
  void checkForPayable(const Value& purchases);

 private:
  SORepository store_{SOEnum::PURCHASES_SO_NAME};
  BonusRepository local_{store_, SOEnum::BONUS_REP_LOCAL_SO_NAME},
      remote_{store_, SOEnum::BONUS_REP_REMOTE_SO_NAME};
  bool isPayingUser_;
};

}  // namespace quorbel
