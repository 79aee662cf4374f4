#include "device/Bitmap.h"

#include <cairo.h>
#include <jpeglib.h>

#include <algorithm>
#include <csetjmp>
#include <cstring>
#include <new>
#include <vector>

namespace quorbel {

namespace {

struct Reader {
  const std::string& bytes;
  std::size_t at = 0;
};

cairo_status_t readSome(void* closure, unsigned char* data, unsigned int length) {
  auto& reader = *static_cast<Reader*>(closure);
  if (reader.bytes.size() - reader.at < length) return CAIRO_STATUS_READ_ERROR;
  std::memcpy(data, reader.bytes.data() + reader.at, length);
  reader.at += length;
  return CAIRO_STATUS_SUCCESS;
}

// Width and height stand at fixed places of a PNG, so that a huge picture is refused before it takes memory.
bool pngTooLarge(const std::string& bytes, unsigned maxSide) {
  if (bytes.size() < 24) return true;
  auto number = [&](std::size_t at) {
    unsigned n = 0;
    for (std::size_t i = 0; i < 4; ++i) n = n << 8 | static_cast<unsigned char>(bytes[at + i]);
    return n;
  };
  return number(16) > maxSide || number(20) > maxSide;
}

std::optional<Bitmap> decodePng(const std::string& bytes, int maxSide) {
  if (pngTooLarge(bytes, unsigned(maxSide))) return std::nullopt;
  Reader reader{bytes};
  return Bitmap::adopt(cairo_image_surface_create_from_png_stream(readSome, &reader));
}

struct JpegError {
  jpeg_error_mgr manager;
  std::jmp_buf jump;
};

std::optional<Bitmap> decodeJpeg(const std::string& bytes, int maxSide) {
  jpeg_decompress_struct jpeg{};
  JpegError error{};
  std::optional<Bitmap> result;
  std::vector<unsigned char> row;
  jpeg.err = jpeg_std_error(&error.manager);
  error.manager.error_exit = [](j_common_ptr info) {
    std::longjmp(reinterpret_cast<JpegError*>(info->err)->jump, 1);
  };
  error.manager.output_message = [](j_common_ptr) {};
  if (setjmp(error.jump)) {
    jpeg_destroy_decompress(&jpeg);
    return std::nullopt;
  }
  jpeg_create_decompress(&jpeg);
  jpeg_mem_src(&jpeg, reinterpret_cast<const unsigned char*>(bytes.data()), bytes.size());
  jpeg_read_header(&jpeg, TRUE);
  if (int(jpeg.image_width) <= maxSide && int(jpeg.image_height) <= maxSide) {
    jpeg.out_color_space = JCS_RGB;
    jpeg_start_decompress(&jpeg);
    result.emplace(int(jpeg.output_width), int(jpeg.output_height));
    row.resize(std::size_t(jpeg.output_width) * 3);
    auto* pixel = result->pixels();
    while (jpeg.output_scanline < jpeg.output_height) {
      unsigned char* line = row.data();
      jpeg_read_scanlines(&jpeg, &line, 1);
      for (std::size_t x = 0; x < row.size(); x += 3) {
        *pixel++ = 0xFF000000u | unsigned(row[x]) << 16 | unsigned(row[x + 1]) << 8 | row[x + 2];
      }
    }
    jpeg_finish_decompress(&jpeg);
  }
  jpeg_destroy_decompress(&jpeg);
  return result;
}

}  // namespace

Bitmap::Bitmap(int width, int height) : width_(std::max(width, 1)), height_(std::max(height, 1)) {
  surface_ = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width_, height_);
  // Cairo itself goes on without memory, until somebody reads the pixels.
  if (cairo_surface_status(surface_) != CAIRO_STATUS_SUCCESS) throw std::bad_alloc();
}

std::optional<Bitmap> Bitmap::adopt(cairo_surface_t* surface) {
  std::optional<Bitmap> result;
  if (cairo_surface_status(surface) == CAIRO_STATUS_SUCCESS) {
    const int width = cairo_image_surface_get_width(surface),
              height = cairo_image_surface_get_height(surface);
    if (cairo_image_surface_get_format(surface) == CAIRO_FORMAT_ARGB32) {
      result.emplace();
      result->width_ = width;
      result->height_ = height;
      result->surface_ = surface;
      return result;
    }
    result.emplace(width, height);  // without an alpha channel the fourth byte holds anything
    result->draw([&](cairo_t* cairo) {
      cairo_set_source_surface(cairo, surface, 0, 0);
      cairo_paint(cairo);
    });
  }
  cairo_surface_destroy(surface);
  return result;
}

Bitmap::~Bitmap() {
  if (surface_) cairo_surface_destroy(surface_);
}

Bitmap::Bitmap(Bitmap&& other) noexcept { *this = std::move(other); }

Bitmap& Bitmap::operator=(Bitmap&& other) noexcept {
  std::swap(width_, other.width_);
  std::swap(height_, other.height_);
  std::swap(surface_, other.surface_);
  return *this;
}

std::uint32_t* Bitmap::pixels() {
  cairo_surface_flush(surface_);
  cairo_surface_mark_dirty(surface_);
  return reinterpret_cast<std::uint32_t*>(cairo_image_surface_get_data(surface_));
}

const std::uint32_t* Bitmap::pixels() const {
  cairo_surface_flush(surface_);
  return reinterpret_cast<const std::uint32_t*>(cairo_image_surface_get_data(surface_));
}

Drawing::Drawing(cairo_surface_t* surface) : cairo(cairo_create(surface)) {}
Drawing::~Drawing() { cairo_destroy(cairo); }

std::optional<Bitmap> Bitmap::decode(const std::string& bytes, int maxSide) {
  if (bytes.starts_with("\x89PNG")) return decodePng(bytes, maxSide);
  if (bytes.starts_with("\xFF\xD8")) return decodeJpeg(bytes, maxSide);
  return std::nullopt;
}

Bitmap Bitmap::columns(int from, int count) const {
  Bitmap cut(count, height_);
  const auto* source = pixels() + from;
  auto* target = cut.pixels();
  for (int y = 0; y < height_; ++y) std::copy_n(source + y * width_, count, target + y * count);
  return cut;
}

std::string Bitmap::png() const {
  std::string bytes;
  auto write = [](void* closure, const unsigned char* data, unsigned int length) {
    static_cast<std::string*>(closure)->append(reinterpret_cast<const char*>(data), length);
    return CAIRO_STATUS_SUCCESS;
  };
  cairo_surface_write_to_png_stream(surface_, write, &bytes);
  return bytes;
}

}  // namespace quorbel
