#pragma once

#include <optional>
#include <string>

#include "device/Bitmap.h"

namespace quorbel {

// Reads a PNG file from its top to its bottom, a few rows at a time: a large picture is never in memory
// whole.
class PngRows {
 public:
  explicit PngRows(const std::string& path);
  ~PngRows();
  PngRows(const PngRows&) = delete;
  PngRows& operator=(const PngRows&) = delete;

  int width() const { return width_; }  // 0: the file is missing or no picture
  int height() const { return height_; }
  std::optional<Bitmap> next(int rows);  // fewer at the end; nothing after it, or when the file is broken

 private:
  struct Reader;
  Reader* reader_ = nullptr;
  int width_ = 0, height_ = 0, read_ = 0;
};

}  // namespace quorbel
