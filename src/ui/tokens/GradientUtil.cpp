/*
 * Draws the discs and slices of tokens with cairo and keeps them as textures in the game's assets.
 * The three public functions choose name, colours, angles and box, and slice() does the drawing. A
 * texture is drawn on the first request for its name and fetched from the assets afterwards.
 */
#include "ui/tokens/GradientUtil.h"

#include <cairo.h>

#include <cmath>
#include <functional>
#include <initializer_list>
#include <string>

#include "core/Dimension.h"
#include "core/Game.h"

namespace quorbel {

namespace {

struct Stop {
  double at;  // 0 in the middle, 1 at the rim
  std::uint32_t rgb;
};
// One row for each token type, chosen by type - 1, so the type must be 1, 2 or 3.
constexpr Stop COLORS[3][4] = {
    {{0, 0xF4712A}, {0.5167, 0xF8994F}, {0.8417, 0xEF4400}, {0.9792, 0xB0302F}},
    {{0, 0xACBDCC}, {0.5167, 0xD3D8DE}, {0.8417, 0xBCC6CF}, {0.9792, 0x98A1A8}},
    {{0, 0xFEDF61}, {0.5167, 0xFDEA98}, {0.8417, 0xFFC320}, {0.9792, 0xF89820}},
};
constexpr Stop EMPTY_COLORS[] = {{0, 0xBBBDBF}, {0.9792, 0x57585A}}, POINT_COLORS[] = {{0, 0x5CA31D}};

// Cairo counts angles from the right, and clockwise as y points down; twelve o'clock is therefore
// -90 degrees.
double radians(double fromTwelve) { return (fromTwelve - 90) * M_PI / 180; }

// The slice of a disc between two angles, counted in degrees from twelve o'clock. Its tip reaches a point
// beyond the centre: slices that meet there leave no gap.
template <std::size_t N>
TexturePtr slice(const std::string& name, const Stop (&colors)[N], double radius, double from, double to,
                 const Rectangle& box) {
  if (auto drawn = Game::assets().getTexture(name)) return drawn;
  constexpr double M = GradientUtil::MARGIN;
  const double density = Dimension::stageScale();
  Bitmap bitmap(int(std::ceil(box.width + 2 * M) * density), int(std::ceil(box.height + 2 * M) * density));
  bitmap.draw([&](cairo_t* cairo) {
    // From here on the units are stage points and the origin is the centre of the disc, whatever
    // the density.
    cairo_scale(cairo, density, density);
    cairo_translate(cairo, M - box.x, M - box.y);
    cairo_pattern_t* fill = cairo_pattern_create_radial(0, 0, 0, 0, 0, radius);
    for (const auto& [at, rgb] : colors)
      cairo_pattern_add_color_stop_rgb(fill, at, (rgb >> 16) / 255.0, (rgb >> 8 & 255) / 255.0,
                                       (rgb & 255) / 255.0);
    cairo_set_source(cairo, fill);
    // From -2 to 120 the middle is 59 degrees, so the tip lies one point from the centre on the
    // opposite side, at about (-0.86, 0.52). A full disc skips this, or a line would run from the
    // tip to its rim.
    const double middle = radians((from + to) / 2);
    if (to - from < 360) cairo_move_to(cairo, -std::cos(middle), -std::sin(middle));
    cairo_arc(cairo, 0, 0, radius, radians(from), radians(to));
    cairo_fill(cairo);
    cairo_pattern_destroy(fill);
  });
  Game::assets().add(name, Texture::fromBitmap(bitmap, density));
  return Game::assets().getTexture(name);
}

}  // namespace

TexturePtr GradientUtil::getTokenPartTexture(int type, double radius) {
  const std::string name = "tokenPart" + std::to_string(type) + "_" + std::to_string(int(radius));
  // Two degrees more than a third of the disc, to overlap a neighbour. At 120 degrees the rim is
  // half a radius below the centre, hence the box 1.5 radii high.
  return slice(name, COLORS[type - 1], radius, -2, 120, {0, -radius, radius, 1.5 * radius});
}

TexturePtr GradientUtil::getTokenPointTexture(double radius) {
  return slice("tokenPoint", POINT_COLORS, radius, -1, 73, {0, -radius, radius, radius});
}

TexturePtr GradientUtil::getEmptyTokenTexture(double radius) {
  return slice("tokenEmpty" + std::to_string(int(radius)), EMPTY_COLORS, radius, 0, 360,
               {-radius, -radius, 2 * radius, 2 * radius});
}

}  // namespace quorbel
