#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// An avatar on a coloured disc, with a ring that tells who it is. Its centre is at the origin. A locked
// avatar is a dark shape on a grey disc.
class BaseAvatarIcon : public Sprite {
 public:
  static constexpr double BORDER_WIDTH = 292, BORDER_HEIGHT = 298;
  static constexpr std::uint32_t LOCKED_GROUND_COLOR = 0x919598, LOCKED_AVATAR_COLOR = 0x404042;

  explicit BaseAvatarIcon(bool showShadow = true) : showsShadow_(showShadow) {}

  void setTexture(const TexturePtr& texture);
  // Chooses the ring, an AvatarBorderEnum. With any ring but the player's own the disc becomes orange.
  void type(int border);
  void isLocked(bool v);
  void lockedColor(std::uint32_t rgb);            // the disc's colour while the avatar is locked
  std::uint32_t color() const { return color_; }  // the disc's colour
  void color(std::uint32_t rgb);
  void showShadow(bool v) { shadow_->visible(v); }
  void leaveDisc();  // hides everything but the avatar itself
  // How far the shadow begins to the left of the ring and above its centre, as parts of the ring's width and
  // height.
  void setShadowPosition(double xk, double yk);
  Rectangle getBackgraundBounds(const DisplayObject* space) const { return disc_->bounds(space); }

 protected:
  void build() override;
  const ImagePtr& border() const { return border_; }

 private:
  void refresh();

  bool showsShadow_, isLocked_ = false;
  int type_ = 0;
  std::uint32_t color_ = 0xFFFFFF, lockedColor_ = LOCKED_GROUND_COLOR;
  ImagePtr shadow_, disc_, avatarShadow_, avatar_, border_;
};

}  // namespace quorbel
