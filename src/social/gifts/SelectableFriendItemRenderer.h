#pragma once

#include "player/RemoteUserInfo.h"
#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"
#include "ui/buttons/SwitchButton.h"
#include "ui/lists/renderers/BaseComponentListItemRenderer.h"
#include "ui/motion/ClickAnimation.h"

namespace quorbel {

// The tile of a friend in a FriendGrid, with a tick if he is chosen. Its data is the friend's PlayerRef.
class SelectableFriendItemRenderer : public BaseComponentListItemRenderer {
 public:
  static constexpr double WIDTH = 250, HEIGHT = 90;
  void data(std::any value) override;
  void isSelected(bool v) override;
  Rectangle ownBounds() const override { return {0, 0, WIDTH, HEIGHT}; }

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;

 private:
  SpritePtr content_;  // holds all parts; a touch squashes it
  NineImagePtr ground_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  TextFieldPtr firstName_, lastName_;
  std::shared_ptr<SwitchButton> tick_;
  std::shared_ptr<ClickAnimation> press_;
};

}  // namespace quorbel
