#pragma once

#include <cstdint>
#include <memory>

#include "device/Bitmap.h"
#include "stage/Geometry.h"

namespace quorbel {

class GpuTexture;
class Texture;
using TexturePtr = std::shared_ptr<const Texture>;

// A picture on the GPU, or a part of one. Sizes are in points: pixels divided by the scale. Shared: whoever
// still shows it keeps its pixels, whatever was unloaded.
class Texture {
 public:
  // Uploads the pixels. `repeat` wraps the picture at its edges.
  static TexturePtr fromBitmap(const Bitmap& bitmap, double scale = 1, bool repeat = false);
  static TexturePtr whole(const std::shared_ptr<GpuTexture>& gpu, double scale);
  static TexturePtr region(const TexturePtr& of, const Rectangle& pixels);
  static TexturePtr white();  // one opaque white pixel

  Texture(std::shared_ptr<GpuTexture> gpu, Rectangle uv, double width, double height, double scale);
  double width() const { return width_; }
  double height() const { return height_; }
  double scale() const { return scale_; }
  const Rectangle& uv() const { return uv_; }
  const std::shared_ptr<GpuTexture>& gpu() const { return gpu_; }

 private:
  std::shared_ptr<GpuTexture> gpu_;
  Rectangle uv_;
  double width_, height_, scale_;
};

// A texture whose corners keep their size when it is stretched. The centre is in points.
struct NineTexture {
  TexturePtr texture;
  Rectangle centre;
  explicit operator bool() const { return texture != nullptr; }
};

}  // namespace quorbel
