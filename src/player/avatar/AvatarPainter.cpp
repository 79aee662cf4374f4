/*
 * Paints avatar texts into bitmaps with two lasting figures, one standing and one seated. Each
 * drawing puts the text on a figure, stops its clips, shifts the origin and renders the holder
 * through cairo. The figures are changed by each call, so one painter must not be used by two
 * threads at once.
 */
#include "player/avatar/AvatarPainter.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>

#include "player/avatar/ClipTreeUtils.h"

namespace quorbel {

AvatarPainter::AvatarPainter(const ClipLibrary& library, double stageScale)
    : stageScale_(stageScale),
      standing_(library, standingHolder_, "avatar", 0),
      seated_(library, seatedHolder_, "avatar", 0, true) {
  standing_.setScale(AVATAR_SCALE * stageScale);
  seated_.setScale(CHAMPION_SCALE * stageScale);
}

Bitmap AvatarPainter::standing(const std::string& avatarStr, const Rectangle& part) {
  standing_.initFromString(avatarStr);
  return drawStanding(part);
}

Bitmap AvatarPainter::standingInPieces(const std::string& avatarStr, const Rectangle& part,
                                       const std::vector<std::string>& parts, bool alone) {
  standing_.initFromString(avatarStr);
  // The parts are chosen after the text is set, because setting it makes the whole figure visible
  // again.
  standing_.showParts(parts, alone);
  return drawStanding(part);
}

Bitmap AvatarPainter::drawStanding(const Rectangle& part) {
  ClipTreeUtils::stopAll(standingHolder_);
  Bitmap bitmap(static_cast<int>(std::lround(part.width * stageScale_)),
                static_cast<int>(std::lround(part.height * stageScale_)));
  bitmap.draw([&](cairo_t* cairo) {
    // The figure is centred on a width of 405, then moved by the wanted part's corner. At scale 1,
    // a holder 425 wide and a part at x 30 give -10 - 30 = -40.
    cairo_translate(cairo, -(standingHolder_.width() - 405 * stageScale_) / 2 - part.x * stageScale_,
                    (452 - part.y) * stageScale_);
    standingHolder_.draw(cairo);
  });
  return bitmap;
}

Bitmap AvatarPainter::icon(const std::string& avatarStr) {
  Bitmap bitmap = standing(avatarStr, {0, 0, AVATAR_SIZE, AVATAR_SIZE});
  const double radius = bitmap.width() / 2.0;
  bitmap.draw([&](cairo_t* cairo) {
    // Cutting once at the end is far cheaper than clipping every shape.
    cairo_set_operator(cairo, CAIRO_OPERATOR_DEST_IN);
    cairo_arc(cairo, radius, radius, radius, 0, 2 * M_PI);
    cairo_fill(cairo);
  });
  return bitmap;
}

Bitmap AvatarPainter::arm(const std::string& avatarStr, int side) {
  constexpr double WIDTH = 80, HEIGHT = 160;  // with room for a cuff and a hand
  // Side 0 lies left of the middle, the other side right of it. The window starts so that the
  // shoulder falls on ARM_JOINT: with a shoulder at 50 and a joint at 20 it starts at 30. `side`
  // also indexes ARMS, so it must be valid there.
  const double shoulder = AVATAR_SIZE / 2.0 + (side == 0 ? -SHOULDER.x : SHOULDER.x);
  return standingInPieces(avatarStr, {shoulder - ARM_JOINT.x, SHOULDER.y - ARM_JOINT.y, WIDTH, HEIGHT},
                          {ARMS[side]}, true);
}

Bitmap AvatarPainter::seated(const std::string& avatarStr) {
  seated_.initFromString(avatarStr);
  return drawSeated();
}

Bitmap AvatarPainter::seatedWithoutArms(const std::string& avatarStr) {
  seated_.initFromString(avatarStr);
  seated_.showParts({std::begin(ARMS), std::end(ARMS)}, false);
  return drawSeated();
}

Bitmap AvatarPainter::drawSeated() {
  ClipTreeUtils::stopAll(seatedHolder_);
  Bitmap bitmap(static_cast<int>(std::lround(AVATAR_SIZE * stageScale_)),
                static_cast<int>(std::lround(CHAMPION_SIZE * stageScale_)));
  bitmap.draw([&](cairo_t* cairo) {
    cairo_translate(cairo, 105 * stageScale_, 270 * stageScale_);
    seatedHolder_.draw(cairo);
  });
  return bitmap;
}

Bitmap AvatarPainter::rounded(const Bitmap& picture, double stageScale) {
  const double size = std::lround(AVATAR_SIZE * stageScale);
  // A small picture is enlarged until its shorter side fills the disc; a large one keeps its size
  // and shows its upper left part. For a disc of 100, a picture of 50 by 80 gets factor 2 and
  // radius 25, measured before scaling.
  const double factor = std::max(1.0, size / std::min(picture.width(), picture.height()));
  const double radius = size / factor / 2;
  Bitmap disc(static_cast<int>(size), static_cast<int>(size));
  disc.draw([&](cairo_t* cairo) {
    cairo_scale(cairo, factor, factor);
    // The source is set after the scaling, so the picture is enlarged along with the circle.
    cairo_set_source_surface(cairo, const_cast<Bitmap&>(picture).surface(), 0, 0);  // which is only read
    cairo_arc(cairo, radius, radius, radius, 0, 2 * M_PI);
    cairo_fill(cairo);
  });
  return disc;
}

}  // namespace quorbel
