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

// A picture that can be drawn once its pixels are on the graphics card. Sizes are in points: pixels divided
// by the scale. Each packaged picture has one Texture for the whole run; its pixels come and go with the
// sheet that it is on, and without them it shows nothing.
class Texture {
 public:
  // Sends the pixels to the graphics card. With `repeat` the picture begins again beyond its edges.
  static TexturePtr fromBitmap(const Bitmap& bitmap, double scale = 1, bool repeat = false);
  static TexturePtr fromShape(const Shape& shape, double scale, bool repeat);
  static TexturePtr white();  // one opaque white pixel

  // A part of a sheet, in the sheet's pixels. `sheet` is the name of a packaged one.
  Texture(const Rectangle& part, double scale, std::string sheet = "");
  // Gives the picture its pixels: a part of this sheet.
  void show(const std::shared_ptr<GpuTexture>& sheet, const Rectangle& part, double scale);
  void lose() { gpu_ = nullptr; }  // takes the pixels away

  double width() const { return width_; }
  double height() const { return height_; }
  const Rectangle& uv() const { return uv_; }
  const std::shared_ptr<GpuTexture>& gpu() const { return gpu_; }  // null while there are no pixels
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
