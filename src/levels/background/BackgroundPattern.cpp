#include "levels/background/BackgroundPattern.h"

#include <cairo.h>

#include <cmath>
#include <initializer_list>
#include <iterator>
#include <numeric>

#include "core/Dimension.h"

namespace quorbel {

namespace {

constexpr struct {
  std::uint32_t groundTop, motifTop, groundBottom, motifBottom, shade;
} COLORS[] = {
    {0x8ADD8C, 0x73CF86, 0x4CBB55, 0x34A646, 0x003A20},  // green
    {0xFB8F8C, 0xF57C73, 0xF84F4C, 0xEA3C33, 0x5A0428},  // red
    {0xFB90C4, 0xF36BA9, 0xF55094, 0xE92C6E, 0x56044E},  // pink
    {0xFBCC7E, 0xFABA63, 0xF9A13D, 0xF28425, 0x86200E},  // yellow
    {0x7084CB, 0x6B76B6, 0x32439D, 0x2E3681, 0x080430},  // blue
    {0xE3E3E3, 0xD5D6D8, 0xC6C8C7, 0xAFB0B4, 0x2A1A68},  // grey
};
static_assert(std::size(COLORS) == BackgroundPattern::PALETTES);

constexpr double FAINT = 0.8;  // of the motif, where a fold ends

void polygon(cairo_t* cairo, std::initializer_list<Point> corners) {
  cairo_new_sub_path(cairo);
  for (const Point& corner : corners) cairo_line_to(cairo, corner.x, corner.y);
  cairo_close_path(cairo);
}

// What follows is painted in folds, like cloth: full where one begins, faint where the next one lies over it.
void fold(cairo_t* cairo, cairo_pattern_t* once) {
  cairo_pattern_add_color_stop_rgba(once, 0, 0, 0, 0, 1);
  cairo_pattern_add_color_stop_rgba(once, 1, 0, 0, 0, FAINT);
  cairo_pattern_set_extend(once, CAIRO_EXTEND_REPEAT);
  cairo_set_source(cairo, once);
  cairo_pattern_destroy(once);
}

void foldDown(cairo_t* cairo, double top, double height) {
  fold(cairo, cairo_pattern_create_linear(0, top, 0, top + height));
}

// The motifs, each one path over a screen of w by h pixels. Where it covers itself the ground shows again.
void lines(cairo_t* cairo, double w, double h) {
  const double step = int(w / 4), lean = 3 * step / h, across = step / 2 / (1 + lean * lean);
  fold(cairo, cairo_pattern_create_linear(-110, 0, -110 + across, across * lean));
  for (int i = 0; i < 7; ++i) {
    const double x = -110 + i * step;
    polygon(cairo, {{x, 0}, {x + step / 2, 0}, {x - 2.5 * step, h}, {x - 3 * step, h}});
  }
}

void circles(cairo_t* cairo, double w, double h) {
  const double ring = w * 0.205 * 0.6;
  fold(cairo,
       cairo_pattern_create_radial(w / 2, h / 2, w * 0.205 + ring, w / 2, h / 2, w * 0.205 + 2 * ring));
  for (int i = 0; i < 7; ++i) {
    cairo_new_sub_path(cairo);
    cairo_arc(cairo, w / 2, h / 2, w * 0.205 * (1 + 0.6 * i), 0, 2 * M_PI);
    cairo_close_path(cairo);
  }
}

// Rows of triangles that point down; every second row is shifted by half a triangle.
void triangles(cairo_t* cairo, double w, double h) {
  constexpr double T = 122, HALF = T / 2;
  const int rows = int(h / T * 0.5 + 1), columns = int(w / T + 1);
  foldDown(cairo, -42, T);
  for (int row = 0; row < rows; ++row) {
    for (int column = 0; column < columns; ++column) {
      const double x = -32 + column * T, y = -42 + 2 * row * T;
      polygon(cairo, {{x, y}, {x + HALF, y + T}, {x + T, y}});
      polygon(cairo, {{x, y + T}, {x, y + 2 * T}, {x + HALF, y + T}});
      polygon(cairo, {{x + HALF, y + T}, {x + T, y + 2 * T}, {x + T, y + T}});
    }
  }
}

void diamonds(cairo_t* cairo, double w, double h) {
  constexpr double D = 150, HALF = D / 2;
  const int rows = int(h / D + 1), columns = int(w / D + 1);
  foldDown(cairo, -70 - HALF, D);
  for (int row = 0; row < rows; ++row) {
    for (int column = 0; column < columns; ++column) {
      const double x = 15 + column * D, y = -70 + row * D;
      polygon(cairo, {{x, y - HALF}, {x + HALF, y}, {x, y + HALF}, {x - HALF, y}});
    }
  }
}

void bands(cairo_t* cairo, double w, double) {
  const double height = 43 * Dimension::realScale(), top = int(height + 9);
  foldDown(cairo, top, height);
  for (int i = 0; i < 14; ++i) cairo_rectangle(cairo, 0, top + 2 * i * height, w, height);
}

constexpr void (*MOTIFS[])(cairo_t*, double, double) = {lines, circles, triangles, diamonds, bands};
static_assert(std::size(MOTIFS) == BackgroundPattern::STYLES);

std::uint32_t mixed(std::uint32_t top, std::uint32_t bottom, double height) {
  std::uint32_t rgb = 0;
  for (const int shift : {16, 8, 0}) {
    const int from = int(top >> shift & 255), to = int(bottom >> shift & 255);
    rgb |= std::uint32_t(std::lround(from + (to - from) * height)) << shift;
  }
  return rgb;
}

int wrapped(int value, int count) { return (value % count + count) % count; }

}  // namespace

BackgroundPattern::BackgroundPattern(int style, int colorIndex)
    : style_(wrapped(style, STYLES)), palette_(wrapped(colorIndex - 1, PALETTES)) {}

// Both go one step further with each page. Where that would soon repeat itself (six motifs in six palettes:
// after six pages) the motifs skip one each time round.
BackgroundPattern BackgroundPattern::ofPage(int position) {
  const int rounds = (position - 1) / std::lcm(int(STYLES), PALETTES);
  return {position - 1 + rounds % std::gcd(int(STYLES), PALETTES), position};
}

Shape BackgroundPattern::draw(const Rectangle& part) const {
  const double width = Dimension::screenWidth(), height = Dimension::screenHeight();
  Shape shape(int(std::ceil(part.width)), int(std::ceil(part.height)));
  shape.draw([&](cairo_t* cairo) {
    cairo_translate(cairo, -part.x, -part.y);
    cairo_set_fill_rule(cairo, CAIRO_FILL_RULE_EVEN_ODD);
    MOTIFS[style_](cairo, width, height);
    cairo_fill(cairo);
  });
  return shape;
}

BackgroundPattern::Colors BackgroundPattern::colorsAt(double height) const {
  const auto& colors = COLORS[palette_];
  return {mixed(colors.groundTop, colors.groundBottom, height),
          mixed(colors.motifTop, colors.motifBottom, height)};
}

std::uint32_t BackgroundPattern::shade() const { return COLORS[palette_].shade; }

}  // namespace quorbel
