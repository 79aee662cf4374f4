#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/DuelStage.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// A stage with two armchairs: the player sits in one, the other is free for a friend.
class FreeArmchair : public DuelStage {
 public:
  static constexpr const char* CHAIRS = "no_friends";
  static constexpr double LOWEST = 300;
  FreeArmchair() : DuelStage(LOWEST) {}

  void light() override;
  void tall(double height) override;
  BaseButton& seats() const { return *seats_; }  // both armchairs are one button

 protected:
  void build() override;

 private:
  std::shared_ptr<BaseButton> seats_ = make<BaseButton>();
  ImagePtr chairs_ = make<Image>();
  std::shared_ptr<UserAvatarIcon> face_;
};

}  // namespace quorbel
