#pragma once

#include <memory>
#include <string>
#include <vector>

#include "stage/clips/ClipSymbol.h"

namespace quorbel {

// An instance of a library's symbol: it shows one frame, counted from 1, and that frame's children are there
// as soon as a call that changes the frame returns. Staying on a frame keeps its children as they are. A clip
// without a symbol is a plain container.
class Clip {
 public:
  Clip();
  explicit Clip(std::shared_ptr<const ClipSymbol> symbol);

  int currentFrame() const { return frame_; }
  int totalFrames() const { return static_cast<int>(symbol_->frames.size()); }
  void gotoAndStop(int frame);                 // below 1: the first; above the count: the last
  void gotoAndStop(const std::string& label);  // stays where it is when there is no such label
  void stop() { playing_ = false; }
  bool playing() const { return playing_; }

  int numChildren() const { return static_cast<int>(children_.size()); }  // drawings and clips
  Clip* getChildAt(int index) const;                                      // none when it is a drawing
  Clip* getChildByName(const std::string& name) const;
  Clip& addChildAt(std::unique_ptr<Clip> child, int index);  // past the end: on top

  // What the symbol says it measures, as placed in its parent; a container takes the widest of its children.
  double width() const;

  // Draws into the parent's space. Its own place and scale apply.
  void draw(cairo_t* cairo, const ColorTransform& outer = {}) const;

  std::string name;
  double x = 0, y = 0, scaleX = 1, scaleY = 1;
  bool visible = true;
  ColorTransform colorTransform;

 private:
  struct Child {
    const ClipSymbol::Item* item = nullptr;  // none for what was added by hand
    std::unique_ptr<Clip> clip;              // none for a drawing
  };

  void build();
  void place(cairo_t* cairo) const;
  void trace(cairo_t* cairo) const;  // the outline of everything in it

  std::shared_ptr<const ClipSymbol> symbol_;
  ClipMatrix matrix_;  // how the frame places it
  int frame_ = 1;
  bool playing_ = true;
  std::vector<Child> children_;
};

}  // namespace quorbel
