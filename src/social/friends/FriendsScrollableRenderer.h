#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/FriendDataVO.h"
#include "stage/TextField.h"
#include "ui/lists/ScrollableRow.h"
#include "ui/motion/AppearAnimation.h"

namespace quorbel {

// A friend: a tap on the face opens the profile, one elsewhere is a challenge. Pale as long as a challenge
// waits for his answer.
class FriendsScrollableRenderer : public ScrollableRow {
 public:
  using ScrollableRow::data;
  void data(const ScrollableDataPtr& cell) override;

 protected:
  void build() override;
  void layout() override;

 private:
  std::shared_ptr<FriendDataVO> shown() const {
    return std::static_pointer_cast<FriendDataVO>(cell_->data());
  }
  void shine();
  void refresh();
  void onTouch(const Touch& touch);
  void onTap(bool onFace);
  void resize(double from, double to, double seconds, const char* easing);  // under the finger

  SpritePtr card_;  // what is pale; the list fades the row itself
  NineImagePtr ground_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  TextFieldPtr name_;
  ImagePtr sign_;
  TextFieldPtr call_;  // what it means
  std::shared_ptr<AppearAnimation> press_ = make<AppearAnimation>();
  Point start_;
  bool dragged_ = false;  // or not to be tapped
};

}  // namespace quorbel
