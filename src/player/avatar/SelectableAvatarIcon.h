#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/ListView.h"

namespace quorbel {

// A tile of the avatar chooser. The chosen avatar has the player's ring and a tick. The shadow doesn't count
// for the tile's size.
class SelectableAvatarIcon : public ItemView {
 public:
  struct Data {
    std::string avatarStr;
    std::uint32_t color;
  };

  void data(std::any value) override;  // a Data
  const std::any& data() const override { return data_; }
  void isSelected(bool v) override;
  Rectangle ownBounds() const override {
    return {0, 0, BaseAvatarIcon::BORDER_WIDTH, BaseAvatarIcon::BORDER_HEIGHT};
  }

 protected:
  void build() override;

 private:
  std::any data_;
  std::shared_ptr<UserAvatarIcon> icon_;
  ImagePtr tick_;
};

}  // namespace quorbel
