#pragma once

#include <cstdint>
#include <memory>
#include <string>

#include "device/Shape.h"
#include "stage/Geometry.h"

namespace quorbel {

class GpuTexture;
class Texture;
using TexturePtr = std::shared_ptr<const Texture>;

// A picture, on the graphics card or not yet. Sizes are in points: pixels divided by the scale. A packaged
// picture is one object for the whole run: its pixels come and go with its sheet, and without them it shows
// nothing.
class Texture {
 public:
  // Uploads the pixels. `repeat` wraps the picture at its edges.
  static TexturePtr fromBitmap(const Bitmap& bitmap, double scale = 1, bool repeat = false);
  static TexturePtr fromShape(const Shape& shape, double scale, bool repeat);
  static TexturePtr white();  // one opaque white pixel

  // A part of a sheet, in its pixels. Packaged sheets have a name.
  Texture(const Rectangle& part, double scale, std::string sheet = "");
  void show(const std::shared_ptr<GpuTexture>& sheet, const Rectangle& part, double scale);
  void lose() { gpu_ = nullptr; }

  double width() const { return width_; }
  double height() const { return height_; }
  const Rectangle& uv() const { return uv_; }
  const std::shared_ptr<GpuTexture>& gpu() const { return gpu_; }  // none: no pixels now
  const std::string& sheet() const { return sheet_; }

 private:
  std::shared_ptr<GpuTexture> gpu_;
  Rectangle uv_;
  double width_, height_;
  std::string sheet_;
};

// A texture whose corners keep their size when it is stretched. The centre is in points.
struct NineTexture {
  TexturePtr texture;
  Rectangle centre;
  explicit operator bool() const { return texture != nullptr; }
};

}  // namespace quorbel
