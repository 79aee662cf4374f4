#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/DuelStage.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// On a stage the player in an armchair, beside one that is free for a friend.
class FreeArmchair : public DuelStage {
 public:
  static constexpr const char* CHAIRS = "no_friends";
  static constexpr double LOWEST = 300;
  FreeArmchair() : DuelStage(LOWEST) {}

  void light() override;
  void tall(double height) override;
  BaseButton& seats() const { return *seats_; }  // a plus asks to be touched

 protected:
  void build() override;

 private:
  std::shared_ptr<BaseButton> seats_ = make<BaseButton>();
  ImagePtr chairs_ = make<Image>();
  std::shared_ptr<UserAvatarIcon> face_;
};

}  // namespace quorbel
