#include "stage/Texture.h"

#include "stage/gpu/Gpu.h"

namespace quorbel {

namespace {

TexturePtr upload(const Bitmap& bitmap, double scale, bool repeat, bool shape) {
  const Rectangle whole{0, 0, double(bitmap.width()), double(bitmap.height())};
  const auto gpu = Gpu::make(bitmap.width(), bitmap.height(), repeat, shape);
  Gpu::write(*gpu, 0, bitmap);
  auto texture = std::make_shared<Texture>(whole, scale);
  texture->show(gpu, whole, scale);
  return texture;
}

}  // namespace

Texture::Texture(const Rectangle& part, double scale, std::string sheet)
    : width_(part.width / scale), height_(part.height / scale), scale_(scale), sheet_(std::move(sheet)) {}

void Texture::show(const std::shared_ptr<GpuTexture>& sheet, const Rectangle& part, double scale) {
  const double w = sheet->width, h = sheet->height;
  gpu_ = sheet;
  uv_ = {part.x / w, part.y / h, part.width / w, part.height / h};
  width_ = part.width / scale, height_ = part.height / scale, scale_ = scale;
}

TexturePtr Texture::fromBitmap(const Bitmap& bitmap, double scale, bool repeat) {
  return upload(bitmap, scale, repeat, false);
}

TexturePtr Texture::fromShape(const Bitmap& bitmap, double scale, bool repeat) {
  return upload(bitmap, scale, repeat, true);
}

TexturePtr Texture::white() {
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
