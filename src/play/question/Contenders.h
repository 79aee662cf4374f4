#pragma once

#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// The faces in the corners of the header: the player's at the left and his opponent's, if there is one, at
// the right. The player looks worried in the last seconds, and both react to every answer.
class Contenders : public Sprite {
 public:
  explicit Contenders(double scale) : scale_(scale) {}
  void arrange(double width, double height);  // the size of the header
  void player(const std::shared_ptr<PlayerInfo>& v) { show(*left_, v); }
  void opponent(const std::shared_ptr<PlayerInfo>& v) { show(*right_, v); }  // null: there is none
  bool hasOpponent() const { return right_->visible(); }

  void worry(int secondsLeft);
  // Both faces react to an answer until calm(). Whoever gains by it comes forward, and the other draws back.
  void react(bool isRight);
  void calm();

 protected:
  void build() override;

 private:
  static void show(UserAvatarIcon& icon, const std::shared_ptr<PlayerInfo>& player);
  void seat(UserAvatarIcon& icon, double size);  // puts it into its corner, `size` times as large as usual
  void step(UserAvatarIcon& icon, double size);

  const double scale_;
  double width_ = 0, height_ = 0;
  bool reacted_ = false;
  std::shared_ptr<UserAvatarIcon> left_, right_;
};

}  // namespace quorbel
