#pragma once

#include <optional>
#include <string>

#include "device/Bitmap.h"

namespace quorbel {

// Reads a PNG file from top to bottom, a few rows at a time, so that a large picture is never in memory as a
// whole.
class PngRows {
 public:
  explicit PngRows(const std::string& path);
  ~PngRows();
  PngRows(const PngRows&) = delete;
  PngRows& operator=(const PngRows&) = delete;

  int width() const { return width_; }  // 0 if the file is missing or can't be read
  int height() const { return height_; }
  // Returns the next rows, at the end of the picture fewer than asked for. Returns nothing after the last
  // row, or if the file is broken.
  std::optional<Bitmap> next(int rows);

 private:
  struct Reader;
  Reader* reader_ = nullptr;
  int width_ = 0, height_ = 0, read_ = 0;
};

}  // namespace quorbel
