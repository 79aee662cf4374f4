#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <string>

typedef struct _cairo cairo_t;
typedef struct _cairo_surface cairo_surface_t;

namespace quorbel {

// A fresh Cairo context for as long as something is drawn.
struct Drawing {
  explicit Drawing(cairo_surface_t* surface);
  ~Drawing();
  Drawing(const Drawing&) = delete;
  cairo_t* const cairo;
};

// Pixels in memory as Cairo draws them: premultiplied, 32 bits, blue first.
class Bitmap {
 public:
  Bitmap() = default;             // nothing
  Bitmap(int width, int height);  // transparent
  ~Bitmap();
  Bitmap(Bitmap&&) noexcept;
  Bitmap& operator=(Bitmap&&) noexcept;

  int width() const { return width_; }
  int height() const { return height_; }
  std::uint32_t* pixels();              // flushes what was drawn
  const std::uint32_t* pixels() const;  // rows follow each other without gaps
  cairo_surface_t* surface() { return surface_; }

  // The function gets the context, in pixels.
  template <class Draw>
  void draw(Draw&& paint) {
    const Drawing drawing(surface_);
    paint(drawing.cairo);
  }

  // PNG or JPEG; nothing when it is neither, broken or larger than `maxSide`.
  static std::optional<Bitmap> decode(const std::string& bytes, int maxSide = 8192);
  static std::optional<Bitmap> adopt(cairo_surface_t* surface);  // takes it over; nothing when it failed
  Bitmap columns(int from, int count) const;
  std::string png() const;

 private:
  int width_ = 0, height_ = 0;
  cairo_surface_t* surface_ = nullptr;
};

}  // namespace quorbel
