#include "stage/clips/ClipSymbol.h"

#include <cairo.h>

#include <algorithm>

namespace quorbel {

double ColorTransform::apply(int channel, double value) const {
  return std::clamp(value * multiplier[channel] + offset[channel], 0.0, 1.0);
}

ColorTransform ColorTransform::inside(const ColorTransform& outer) const {
  ColorTransform both;
  for (int i = 0; i < 4; ++i) {
    both.multiplier[i] = multiplier[i] * outer.multiplier[i];
    both.offset[i] = offset[i] * outer.multiplier[i] + outer.offset[i];
  }
  return both;
}

void ClipPaint::set(cairo_t* cairo, const ColorTransform& color) const {
  auto channel = [&](std::uint32_t value, int i) {
    return color.apply(i, (value >> (24 - 8 * i) & 255) / 255.0);
  };
  if (kind == SOLID) {
    cairo_set_source_rgba(cairo, channel(rgba, 0), channel(rgba, 1), channel(rgba, 2), channel(rgba, 3));
    return;
  }
  const double* g = geometry;
  cairo_pattern_t* pattern = kind == LINEAR ? cairo_pattern_create_linear(g[0], g[1], g[2], g[3])
                                            : cairo_pattern_create_radial(g[0], g[1], g[2], g[3], g[4], g[5]);
  for (const Stop& stop : stops)
    cairo_pattern_add_color_stop_rgba(pattern, stop.offset, channel(stop.rgba, 0), channel(stop.rgba, 1),
                                      channel(stop.rgba, 2), channel(stop.rgba, 3));
  cairo_matrix_t toGradient;
  cairo_matrix_init(&toGradient, matrix.xx, matrix.yx, matrix.xy, matrix.yy, matrix.x, matrix.y);
  if (cairo_matrix_invert(&toGradient) == CAIRO_STATUS_SUCCESS)
    cairo_pattern_set_matrix(pattern, &toGradient);
  cairo_set_source(cairo, pattern);
  cairo_pattern_destroy(pattern);
}

void ClipShape::trace(cairo_t* cairo) const {
  const float* p = points.data();
  for (char command : commands) {
    switch (command) {
      case 'M':
        cairo_move_to(cairo, p[0], p[1]), p += 2;
        break;
      case 'L':
        cairo_line_to(cairo, p[0], p[1]), p += 2;
        break;
      case 'C':
        cairo_curve_to(cairo, p[0], p[1], p[2], p[3], p[4], p[5]), p += 6;
        break;
      default:
        cairo_close_path(cairo);
    }
  }
}

void ClipShape::draw(cairo_t* cairo, const ColorTransform& color) const {
  if (kind == END_CUT) {
    cairo_restore(cairo);
    return;
  }
  cairo_new_path(cairo);
  trace(cairo);
  if (kind == CUT) {
    cairo_save(cairo);
    cairo_clip(cairo);
    return;
  }
  if (fill.kind != ClipPaint::NONE) {
    fill.set(cairo, color);
    cairo_fill_preserve(cairo);
  }
  if (stroke.kind != ClipPaint::NONE) {
    stroke.set(cairo, color);
    cairo_set_line_width(cairo, strokeWidth);
    cairo_set_line_cap(cairo, CAIRO_LINE_CAP_ROUND);
    cairo_set_line_join(cairo, CAIRO_LINE_JOIN_ROUND);
    cairo_stroke(cairo);
  }
  cairo_new_path(cairo);
}

}  // namespace quorbel
