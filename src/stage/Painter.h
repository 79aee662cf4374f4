#pragma once

#include <array>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/FadingEnds.h"
#include "stage/Filter.h"
#include "stage/Geometry.h"
#include "stage/Texture.h"
#include "stage/gpu/Gpu.h"

namespace quorbel {

class DisplayObject;
struct FrozenDrawing;

// Collects what a frame draws, and sends it to the graphics card at the frame's end. Quads are rectangles
// with a texture. Those that share texture, clip and filter become one draw call where their order allows it,
// and what is completely hidden by opaque pictures is left out.
class Painter {
 public:
  // Corners come in the order of Quad::Corner, in the space of the object being drawn. The texture's colour
  // and alpha are multiplied by those of the corner.
  struct Corner {
    Point at;
    double u = 0, v = 0;  // 0 to 1 of the texture
    std::uint32_t color = 0xFFFFFF;
    double alpha = 1;
  };

  void begin(double width, double height, double pixelsPerPoint);  // width and height in points
  bool end();                           // false: the frame looks like the last one, so nothing was drawn
  void forget() { shown_.reset(); }     // the next frame is drawn even if it looks like the last one
  void draw(DisplayObject& object);     // at its own place, scale and alpha; skips invisible objects
  void pushClip(const Rectangle& own);  // in the space of the object being drawn
  void popClip();
  bool sees(const Rectangle& own) const;  // false: nothing that is drawn in this place can be seen
  void fade(const FadingEnds& own);       // for everything that the present object draws from now on
  void quad(const TexturePtr& texture, const std::array<Corner, 4>& corners, const Filter& filter = {});
  // Draws a whole texture at its own size. Unless it is scaled or turned, it is moved to whole pixels, so
  // that text stays sharp.
  void sharp(const TexturePtr& texture, Point at);
  int calls() const { return sent_; }

  // Returns the packaged sheets that an object's pictures come from, whether they are loaded or not. The
  // object itself may be invisible.
  static std::set<std::string> sheetsOf(DisplayObject& object);
  // Called with the name of a sheet that should be drawn, but isn't loaded.
  static inline Callback<const std::string&> onMissing;

  void beginRecording(FrozenDrawing& drawing);  // what follows goes into the drawing instead of the frame
  void endRecording();
  void replay(const FrozenDrawing& drawing);  // at the place of the object being drawn

 private:
  struct State {
    Matrix matrix;
    double alpha = 1;
    std::optional<Rectangle> clip;  // on the stage, or in the space of the recorded object
    std::optional<FadingEnds> ends;
  };
  struct Recording {
    FrozenDrawing* drawing;
    State outside;
  };
  // The part of the screen's height that opaque quads cover. The first of them is found in calls_ by its call
  // and its first corner.
  struct Covered {
    std::size_t call, corner;
    float from, to;
  };
  void add(const TexturePtr& texture, const std::array<Corner, 4>& corners, const Filter& filter);
  bool isSmall(const std::array<Vertex, 4>& quad, const GpuTexture& texture) const;
  std::size_t callFor(DrawCall kind, const Rectangle& area);
  void flush();
  void dropCalls();
  void hideBelow(const std::array<Vertex, 4>& quad, std::size_t call);

  State state_;
  std::vector<std::optional<Rectangle>> outerClips_;
  std::vector<Recording> recordings_;
  std::vector<DrawCall> calls_;                 // not drawn yet
  std::optional<std::vector<DrawCall>> shown_;  // the last frame
  std::size_t corners_ = 0;                     // number of corners in all calls
  const TexturePtr white_ = Texture::white();   // held here, as every coloured quad needs it
  double width_ = 0, height_ = 0;
  std::optional<Covered> covered_;
  double pixelsPerPoint_ = 1;
  int sent_ = 0;
};

}  // namespace quorbel
