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

// Collects what a frame draws and sends it to the card at its end. Quads that share a texture, clip and
// filter are one call where their order allows it; what opaque pictures hide altogether is left out.
class Painter {
 public:
  // Corners come in the order of Quad::Corner, in the space of the object being drawn; colour and alpha
  // multiply.
  struct Corner {
    Point at;
    double u = 0, v = 0;  // 0 to 1 of the texture
    std::uint32_t color = 0xFFFFFF;
    double alpha = 1;
  };

  void begin(double width, double height, double pixelsPerPoint);  // points
  bool end();                           // false: it would look like the last frame, so nothing was drawn
  void forget() { shown_.reset(); }     // the last frame: the next one is drawn, whatever it looks like
  void draw(DisplayObject& object);     // with the object's own place, scale and alpha; skips invisible ones
  void pushClip(const Rectangle& own);  // in the space of the object being drawn
  void popClip();
  bool sees(const Rectangle& own) const;  // false: nothing drawn there would be shown
  void fade(const FadingEnds& own);       // all that the object being drawn draws from now on
  void quad(const TexturePtr& texture, const std::array<Corner, 4>& corners, const Filter& filter = {});
  // A whole texture at its own size; on whole pixels where it is neither scaled nor turned, so that text
  // stays crisp.
  void sharp(const TexturePtr& texture, Point at);
  int calls() const { return sent_; }

  // The packaged sheets of what an object shows or would show if it were visible, with or without pixels.
  static std::set<std::string> sheetsOf(DisplayObject& object);
  // Told of a sheet that should be drawn and has no pixels.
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
  // The part of the screen's height that opaque quads fill, from the call and its corner on where they begin.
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
  std::size_t corners_ = 0;                     // in all calls
  const TexturePtr white_ = Texture::white();   // kept: every coloured quad asks for it
  double width_ = 0, height_ = 0;
  std::optional<Covered> covered_;
  double pixelsPerPoint_ = 1;
  int sent_ = 0;
};

}  // namespace quorbel
