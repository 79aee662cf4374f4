#pragma once

#include <string>

#include "stage/Filter.h"

namespace quorbel {

// A program of the graphics card that draws quads of one texture. Corners come as attributes 0 (place), 1 (in
// the texture) and 2 (colour).
class Shader {
 public:
  enum class Texel { Picture, Shape, SmallPicture };  // the last: shown much smaller than it is
  // For what has a filter or not. False: the error says why.
  bool link(bool hasFilter, Texel texel, std::string* error);
  void use(double stageWidth, double stageHeight) const;  // in points
  void filter(const Filter& filter) const;                // once it is in use

 private:
  unsigned program_ = 0;
  int stage_ = -1, matrix_ = -1, hole_ = -1, radius_ = -1;
};

}  // namespace quorbel
