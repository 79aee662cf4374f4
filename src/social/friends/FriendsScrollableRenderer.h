#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/FriendDataVO.h"
#include "stage/TextField.h"
#include "ui/lists/IScrollableRenderer.h"
#include "ui/motion/AppearAnimation.h"

namespace quorbel {

// A friend: a tap on the face opens the profile, one elsewhere is a challenge. Pale as long as a challenge
// waits for his answer.
class FriendsScrollableRenderer : public IScrollableRenderer {
 public:
  bool isRemovable() const override { return cell_ && cell_->removable(); }
  void rendererNum(int) override {}
  const ScrollableDataPtr& data() const override { return cell_; }
  void data(const ScrollableDataPtr& cell) override;
  bool active() const override { return active_; }
  void active(bool v) override { active_ = v; }

  double width() const override { return size_.x; }
  double height() const override { return size_.y; }
  void width(double v) override;
  void height(double v) override;

 protected:
  void build() override;

 private:
  std::shared_ptr<FriendDataVO> shown() const {
    return std::static_pointer_cast<FriendDataVO>(cell_->data());
  }
  void refresh();
  void layout();
  void onTouch(const Touch& touch);
  void onTap(bool onFace);

  Point size_{100, 100};
  ScrollableDataPtr cell_;
  SpritePtr card_;  // what is pale; the list fades the row itself
  NineImagePtr ground_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  TextFieldPtr name_;
  std::shared_ptr<AppearAnimation> pop_;
  Point start_;
  bool active_ = true, dragged_ = false;
};

}  // namespace quorbel
