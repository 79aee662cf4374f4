#pragma once

#include "core/Core.h"

namespace quorbel {

// Every change of the player's profile concerns others too: the server's copy must be the same, and a
// birthday may bring a badge.
class ProfileWatch : public Core {
 protected:
  void build() override;

 private:
  void onSaved(const Event& event);
  void checkBirthday();
};

}  // namespace quorbel
