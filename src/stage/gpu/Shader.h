#pragma once

#include <string>

#include "stage/Filter.h"

namespace quorbel {

// A program of the graphics card that draws quads with one texture. The attributes of a corner are 0 (its
// place), 1 (its place in the texture) and 2 (its colour).
class Shader {
 public:
  enum class Texel { Picture, Shape, SmallPicture };  // SmallPicture: shown much smaller than it is
  // Builds the program. If that fails it returns false, and `error` says why.
  bool link(bool hasFilter, Texel texel, std::string* error);
  void use(double stageWidth, double stageHeight) const;  // in points
  void filter(const Filter& filter) const;                // call it after use()

 private:
  unsigned program_ = 0;
  int stage_ = -1, matrix_ = -1, hole_ = -1, radius_ = -1;
};

}  // namespace quorbel
