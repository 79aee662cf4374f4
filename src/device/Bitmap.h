#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <string>

typedef struct _cairo cairo_t;
typedef struct _cairo_surface cairo_surface_t;

namespace quorbel {

// A Cairo context for drawing on a surface. It is released together with this object.
struct Drawing {
  explicit Drawing(cairo_surface_t* surface);
  ~Drawing();
  Drawing(const Drawing&) = delete;
  cairo_t* const cairo;
};

// A picture in memory, with pixels as Cairo keeps them: 32 bits each, blue first, the colours multiplied by
// alpha.
class Bitmap {
 public:
  Bitmap() = default;             // without pixels
  Bitmap(int width, int height);  // transparent
  ~Bitmap();
  Bitmap(Bitmap&&) noexcept;
  Bitmap& operator=(Bitmap&&) noexcept;

  int width() const { return width_; }
  int height() const { return height_; }
  // Both finish what is still being drawn. The rows follow each other without gaps.
  std::uint32_t* pixels();
  const std::uint32_t* pixels() const;
  cairo_surface_t* surface() { return surface_; }

  // Calls `paint` with a Cairo context that counts in pixels.
  template <class Draw>
  void draw(Draw&& paint) {
    const Drawing drawing(surface_);
    paint(drawing.cairo);
  }

  // Reads a PNG or JPEG file. Returns nothing if it is neither, if it is broken, or if a side is longer than
  // `maxSide`.
  static std::optional<Bitmap> decode(const std::string& bytes, int maxSide = 8192);
  // Takes over a surface that Cairo has made. Returns nothing if Cairo failed to make it.
  static std::optional<Bitmap> adopt(cairo_surface_t* surface);
  Bitmap columns(int from, int count) const;  // a copy of some columns
  std::string png() const;                    // the content of a PNG file

 private:
  int width_ = 0, height_ = 0;
  cairo_surface_t* surface_ = nullptr;
};

}  // namespace quorbel
