#include "device/Shape.h"

#include <cairo.h>

#include <algorithm>
#include <utility>

namespace quorbel {

Shape::Shape(int width, int height) : width_(std::max(width, 1)), height_(std::max(height, 1)) {
  surface_ = cairo_image_surface_create(CAIRO_FORMAT_A8, width_, height_);
}

Shape::~Shape() {
  if (surface_) cairo_surface_destroy(surface_);
}

Shape::Shape(Shape&& other) noexcept
    : width_(other.width_), height_(other.height_), surface_(std::exchange(other.surface_, nullptr)) {}

const std::uint8_t* Shape::pixels() const {
  cairo_surface_flush(surface_);
  return cairo_image_surface_get_data(surface_);
}

std::uint8_t Shape::at(int x, int y) const {
  return pixels()[y * cairo_image_surface_get_stride(surface_) + x];
}

}  // namespace quorbel
