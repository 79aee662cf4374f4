/*
 * Draws the banner's picture with cairo when it is asked for, and describes it for the game:
 * describe() names a file whose ending carries the size, and picture() reads the size back from
 * that name.
 */
#include "backend/Banner.h"

#include <cairo.h>

#include <numbers>

#include "device/Bitmap.h"

namespace quorbel {

namespace {

constexpr double SIDE = 130, ROUND = 26, TILE = 50, GAP = 6;
// One row for each of the four tiles that picture() draws.
constexpr double COLOURS[][3] = {{0.9, 0.2, 0.25}, {0.15, 0.6, 0.9}, {0.2, 0.7, 0.3}, {0.6, 0.25, 0.85}};

void roundedSquare(cairo_t* cairo, double x, double y, double side, double round) {
  constexpr double QUARTER = std::numbers::pi / 2;
  // Starts without a current point, so that no line leads here from an earlier shape. Each arc is
  // then joined to the one before by a straight side. Corner 0 is the lower right, since y grows
  // downwards, and they go on clockwise.
  cairo_new_sub_path(cairo);
  for (int corner = 0; corner < 4; ++corner) {
    const double right = corner == 0 || corner == 3, low = corner < 2;
    cairo_arc(cairo, x + (right ? side - round : round), y + (low ? side - round : round), round,
              corner * QUARTER, (corner + 1) * QUARTER);
  }
  cairo_close_path(cairo);
}

}  // namespace

Value Banner::describe(const std::string& link, bool hd) {
  return Value::Map{{"image", std::string(FOLDER) + (hd ? "colours_hd.png" : "colours.png")},
                    {"url", link},
                    {"updated_at", "2026-01-01 12:00:00"}};
}

std::string Banner::picture(const std::string& path) {
  // Everything below is in units of the small picture; "_hd" doubles it from 130 to 260 pixels.
  const double scale = path.find("_hd") == path.npos ? 1 : 2;
  Bitmap bitmap(int(SIDE * scale), int(SIDE * scale));
  bitmap.draw([&](cairo_t* cairo) {
    cairo_scale(cairo, scale, scale);
    roundedSquare(cairo, 0, 0, SIDE, ROUND);
    cairo_set_source_rgb(cairo, 1, 0.72, 0.1);
    cairo_fill(cairo);
    // Centres the tiles: (130 - 100 - 6) / 2 = 12, so they start at 12 and 68 and end at 118,
    // again 12 from the border.
    const double edge = (SIDE - 2 * TILE - GAP) / 2;
    for (int i = 0; i < 4; ++i) {
      const double x = edge + i % 2 * (TILE + GAP), y = edge + i / 2 * (TILE + GAP);
      roundedSquare(cairo, x, y, TILE, 9);
      cairo_set_source_rgb(cairo, 1, 1, 1);
      cairo_fill(cairo);
      cairo_arc(cairo, x + TILE / 2, y + TILE / 2, TILE * 0.32, 0, 2 * std::numbers::pi);
      cairo_set_source_rgb(cairo, COLOURS[i][0], COLOURS[i][1], COLOURS[i][2]);
      cairo_fill(cairo);
    }
  });
  return bitmap.png();
}

}  // namespace quorbel
