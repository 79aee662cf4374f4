#pragma once

#include <array>
#include <memory>
#include <vector>

#include "stage/Filter.h"
#include "stage/Geometry.h"
#include "stage/Texture.h"
#include "stage/gpu/Gpu.h"

namespace quorbel {

class DisplayObject;
struct FrozenDrawing;

// Collects what a frame draws and sends neighbours that share a texture, clip and filter to the card as one.
class Painter {
 public:
  Painter(double width, double height);

  void begin();
  void end();                           // draws what is left
  void draw(DisplayObject& object);     // with the object's own place, scale and alpha; skips invisible ones
  void pushClip(const Rectangle& own);  // in the space of the object being drawn
  void popClip();

  // Corners in the order of Quad::Corner, in the space of the object being drawn; colour and alpha multiply.
  struct Corner {
    Point at;
    double u = 0, v = 0;  // 0 to 1 of the texture
    std::uint32_t color = 0xFFFFFF;
    double alpha = 1;
  };
  void quad(const TexturePtr& texture, const std::array<Corner, 4>& corners, const Filter& filter = {});
  int calls() const { return calls_; }

  // Records instead of drawing, relative to the object being drawn; replay() repeats it under the present
  // place.
  void record();
  std::shared_ptr<FrozenDrawing> recorded();
  void replay(const FrozenDrawing& drawing);

 private:
  struct State {
    Matrix matrix;
    double alpha = 1;
  };
  void flush();

  double width_, height_;
  State state_;
  std::vector<Rectangle> clips_;
  std::vector<Vertex> vertices_;
  TexturePtr texture_;
  Filter filter_;
  int calls_ = 0;
  std::shared_ptr<FrozenDrawing> recording_;
};

}  // namespace quorbel
