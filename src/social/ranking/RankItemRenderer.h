#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"
#include "ui/lists/renderers/BaseComponentListItemRenderer.h"

namespace quorbel {

// A row of the ranking; its data is a RankVO. The player's own stands out, and the first three have a medal.
class RankItemRenderer : public BaseComponentListItemRenderer {
 public:
  static constexpr double WIDTH = 566, HEIGHT = 112;
  void data(std::any value) override;
  Rectangle ownBounds() const override { return {0, 0, WIDTH, HEIGHT}; }

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;

 private:
  NineImagePtr ground_, ownGround_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  TextFieldPtr label_, rank_, score_;
  ImagePtr icon_, medal_;
};

}  // namespace quorbel
