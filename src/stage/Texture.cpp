#include "stage/Texture.h"

#include "stage/gpu/Gpu.h"

namespace quorbel {

Texture::Texture(std::shared_ptr<GpuTexture> gpu, Rectangle uv, double width, double height, double scale)
    : gpu_(std::move(gpu)), uv_(uv), width_(width), height_(height), scale_(scale) {}

TexturePtr Texture::fromBitmap(const Bitmap& bitmap, double scale, bool repeat) {
  const auto gpu = Gpu::make(bitmap.width(), bitmap.height(), repeat);
  Gpu::write(*gpu, 0, bitmap);
  return whole(gpu, scale);
}

TexturePtr Texture::whole(const std::shared_ptr<GpuTexture>& gpu, double scale) {
  return std::make_shared<Texture>(gpu, Rectangle{0, 0, 1, 1}, gpu->width / scale, gpu->height / scale,
                                   scale);
}

TexturePtr Texture::region(const TexturePtr& of, const Rectangle& pixels) {
  const double w = of->gpu()->width, h = of->gpu()->height;
  return std::make_shared<Texture>(of->gpu(),
                                   Rectangle{pixels.x / w, pixels.y / h, pixels.width / w, pixels.height / h},
                                   pixels.width / of->scale(), pixels.height / of->scale(), of->scale());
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
