#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// An avatar on a coloured disc with a ring that tells whose it is, its centre at the origin. Locked it is a
// dark shape on grey.
class BaseAvatarIcon : public Sprite {
 public:
  static constexpr double BORDER_WIDTH = 292, BORDER_HEIGHT = 298;
  static constexpr std::uint32_t LOCKED_GROUND_COLOR = 0x919598, LOCKED_AVATAR_COLOR = 0x404042;

  explicit BaseAvatarIcon(bool showShadow = true) : showsShadow_(showShadow) {}

  void setTexture(const TexturePtr& texture);
  void type(int border);  // an AvatarBorderEnum; everybody's disc but the player's own becomes orange
  void isLocked(bool v);
  void lockedColor(std::uint32_t rgb);            // of the disc while it is locked: grey in another light
  std::uint32_t color() const { return color_; }  // of the disc
  void color(std::uint32_t rgb);
  void showShadow(bool v) { shadow_->visible(v); }
  void bare();  // only the head and shoulders, for good
  // How far the shadow begins left of the ring and above its centre, in widths and heights of the ring.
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
