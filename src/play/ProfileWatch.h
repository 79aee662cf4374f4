#pragma once

#include "core/Core.h"

namespace quorbel {

// Follows the changes of the player's profile: keeps the server's copy the same, and checks whether a
// birthday has brought a badge.
class ProfileWatch : public Core {
 protected:
  void build() override;

 private:
  void onSaved(const Event& event);
  void checkBirthday();
};

}  // namespace quorbel
