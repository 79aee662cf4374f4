#include "device/Shape.h"

#include <cairo.h>

#include <algorithm>
#include <new>
#include <numeric>
#include <utility>
#include <vector>

namespace quorbel {

namespace {

// One box blur along the rows. They come out as columns, so that the next one blurs along the other side.
void blurRows(const std::vector<std::uint8_t>& from, std::vector<std::uint8_t>& to, int width, int radius) {
  constexpr int BITS = 23;
  const int height = int(from.size()) / width, window = 2 * radius + 1;
  const unsigned share = (1u << BITS) / unsigned(window) + 1;  // a division for each pixel is slow
  std::vector<std::uint8_t> row(std::size_t(width + window));  // nothing lies around the picture
  for (int y = 0; y < height; ++y) {
    std::copy_n(from.data() + y * width, width, row.data() + radius);
    auto* column = to.data() + y;
    unsigned sum = std::accumulate(row.data(), row.data() + 2 * radius, 0u);
    for (int x = 0; x < width; ++x) {
      sum += row[std::size_t(x + 2 * radius)];
      column[x * height] = std::uint8_t(sum * share >> BITS);
      sum -= row[std::size_t(x)];
    }
  }
}

}  // namespace

Shape::Shape(int width, int height) : width_(std::max(width, 1)), height_(std::max(height, 1)) {
  surface_ = cairo_image_surface_create(CAIRO_FORMAT_A8, width_, height_);
  if (cairo_surface_status(surface_) != CAIRO_STATUS_SUCCESS) throw std::bad_alloc();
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

void Shape::blur(int radius) {
  if (radius <= 0) return;
  cairo_surface_flush(surface_);
  auto* pixels = cairo_image_surface_get_data(surface_);
  const int stride = cairo_image_surface_get_stride(surface_);
  std::vector<std::uint8_t> rows(pixels, pixels + stride * height_), columns(rows.size());
  for (int pass = 0; pass < 3; ++pass) {
    blurRows(rows, columns, stride, radius);
    blurRows(columns, rows, height_, radius);
  }
  std::ranges::copy(rows, pixels);
  cairo_surface_mark_dirty(surface_);
}

}  // namespace quorbel
