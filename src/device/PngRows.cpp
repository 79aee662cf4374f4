#include "device/PngRows.h"

#include <png.h>

#include <algorithm>
#include <cstdio>
#include <utility>

namespace quorbel {

struct PngRows::Reader {
  std::FILE* file = nullptr;
  png_structp png = nullptr;
  png_infop info = nullptr;
  ~Reader() {
    if (png) png_destroy_read_struct(&png, &info, nullptr);
    if (file) std::fclose(file);
  }
};

namespace {

// As Cairo keeps pixels: each channel times alpha.
void premultiply(std::uint32_t* pixel, std::uint32_t* end) {
  for (; pixel != end; ++pixel) {
    const std::uint32_t alpha = *pixel >> 24;
    if (alpha == 255) continue;
    auto channel = [&](int shift) {
      const std::uint32_t product = (*pixel >> shift & 255) * alpha + 128;
      return (product + (product >> 8)) >> 8 << shift;
    };
    *pixel = alpha << 24 | channel(16) | channel(8) | channel(0);
  }
}

}  // namespace

// The library jumps back to setjmp on an error: nothing with a destructor may be made after it.
PngRows::PngRows(const std::string& path) : reader_(new Reader) {
  auto& [file, png, info] = *reader_;
  file = std::fopen(path.c_str(), "rb");
  png = png_create_read_struct(
      PNG_LIBPNG_VER_STRING, nullptr, [](png_structp p, png_const_charp) { png_longjmp(p, 1); },
      [](png_structp, png_const_charp) {});
  if (!file || !png || !(info = png_create_info_struct(png)) || setjmp(png_jmpbuf(png))) return;
  png_init_io(png, file);
  png_read_info(png, info);
  if (png_get_interlace_type(png, info) != PNG_INTERLACE_NONE) return;  // has no finished rows until its end
  png_set_expand(png);
  png_set_strip_16(png);
  png_set_gray_to_rgb(png);
  png_set_add_alpha(png, 255, PNG_FILLER_AFTER);
  png_set_bgr(png);
  png_read_update_info(png, info);
  width_ = int(png_get_image_width(png, info));
  height_ = int(png_get_image_height(png, info));
}

PngRows::~PngRows() { delete reader_; }

std::optional<Bitmap> PngRows::next(int rows) {
  rows = std::min(rows, height_ - read_);
  if (rows <= 0) return std::nullopt;
  std::optional<Bitmap> strip(std::in_place, width_, rows);
  std::uint32_t* const pixels = strip->pixels();
  if (setjmp(png_jmpbuf(reader_->png))) {
    read_ = height_;
    return std::nullopt;
  }
  for (int row = 0; row < rows; ++row)
    png_read_row(reader_->png, reinterpret_cast<png_bytep>(pixels + std::ptrdiff_t(row) * width_), nullptr);
  premultiply(pixels, pixels + std::ptrdiff_t(rows) * width_);
  read_ += rows;
  return strip;
}

}  // namespace quorbel
