/*
 * Makes textures from pixels and notes which part of a sheet each one shows. Bitmaps and shapes
 * both go through upload(), which writes the pixels to the graphics card before show() ties them
 * to the texture.
 */
#include "stage/Texture.h"

#include <type_traits>

#include "stage/gpu/Gpu.h"

namespace quorbel {

namespace {

template <class Pixels>
TexturePtr upload(const Pixels& pixels, double scale, bool repeat) {
  const Rectangle whole{0, 0, double(pixels.width()), double(pixels.height())};
  const auto gpu = Gpu::make(pixels.width(), pixels.height(), repeat, std::is_same_v<Pixels, Shape>);
  Gpu::write(*gpu, 0, pixels);
  auto texture = std::make_shared<Texture>(whole, scale);
  texture->show(gpu, whole, scale);
  return texture;
}

}  // namespace

Texture::Texture(const Rectangle& part, double scale, std::string sheet)
    : width_(part.width / scale), height_(part.height / scale), sheet_(std::move(sheet)) {}

void Texture::show(const std::shared_ptr<GpuTexture>& sheet, const Rectangle& part, double scale) {
  const double w = sheet->width, h = sheet->height;
  gpu_ = sheet;
  // Shares of the sheet: a part 32 wide at 64 on a sheet 256 wide gets 0.125 and 0.25.
  uv_ = {part.x / w, part.y / h, part.width / w, part.height / h};
  width_ = part.width / scale;
  height_ = part.height / scale;
}

TexturePtr Texture::fromBitmap(const Bitmap& bitmap, double scale, bool repeat) {
  return upload(bitmap, scale, repeat);
}

TexturePtr Texture::fromShape(const Shape& shape, double scale, bool repeat) {
  return upload(shape, scale, repeat);
}

TexturePtr Texture::white() {
  // Held weakly: it is shared while someone keeps it, and made anew after that.
  static std::weak_ptr<const Texture> shared;
  auto texture = shared.lock();
  if (!texture) {
    Bitmap pixel(1, 1);
    *pixel.pixels() = 0xFFFFFFFFu;
    shared = texture = fromBitmap(pixel);
  }
  return texture;
}

}  // namespace quorbel
