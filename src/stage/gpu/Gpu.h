#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "device/Bitmap.h"
#include "stage/Filter.h"
#include "stage/Geometry.h"

namespace quorbel {

// Pixels on the graphics card. Freed with the last handle.
class GpuTexture {
 public:
  GpuTexture(unsigned id, int width, int height);
  ~GpuTexture();
  const unsigned id;
  const int width, height;
};

struct Vertex {
  float x, y, u, v;
  std::uint8_t r, g, b, a;  // premultiplied
};

// The only place that talks to the graphics interface. Everything is drawn as indexed quads of one texture.
class Gpu {
 public:
  static bool start(std::string* error);  // on the window's context
  static void stop();
  static int largestTexture();
  static std::shared_ptr<GpuTexture> upload(const Bitmap& bitmap, bool repeat);
  static std::size_t textureBytes();
  static double
  workTime();  // processor time spent in draw calls: without a graphics card they draw themselves
  static void beginFrame(int width, int height, std::uint32_t color);
  static void project(double width, double height);  // points across the whole screen
  static void clip(const Rectangle* points);         // none: everything
  static void draw(const std::vector<Vertex>& corners, const GpuTexture& texture, const Filter& filter);
  static void finish();  // waits for what was drawn: without a display nothing else does, and frames pile up
  static Bitmap read(int width, int height);
};

}  // namespace quorbel
