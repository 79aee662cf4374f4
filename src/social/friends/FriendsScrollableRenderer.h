#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/FriendDataVO.h"
#include "stage/TextField.h"
#include "ui/lists/ScrollableRow.h"
#include "ui/motion/AppearAnimation.h"

namespace quorbel {

// The row of a friend. A tap on his face opens his profile; a tap elsewhere challenges him to a duel. The row
// is pale while he can't be challenged.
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
  void resize(double from, double to, double seconds, const char* easing);  // the card, when it is touched

  SpritePtr card_;  // holds all parts. It is made pale instead of the row, which the list fades
  NineImagePtr ground_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  TextFieldPtr name_;
  ImagePtr sign_;
  TextFieldPtr call_;  // the word below the sign
  std::shared_ptr<AppearAnimation> press_ = make<AppearAnimation>();
  Point start_;
  bool dragged_ = false;  // this touch isn't a tap: the finger has moved, or the row takes no taps
};

}  // namespace quorbel
