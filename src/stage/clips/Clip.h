#pragma once

#include <memory>
#include <string>
#include <vector>

#include "stage/clips/ClipSymbol.h"

namespace quorbel {

// A vector animation, made from a symbol of a ClipLibrary. It shows one frame of the symbol; frames are
// counted from 1. A call that changes the frame also changes the children, before it returns; a call that
// doesn't leaves them as they are. A clip without a symbol is a plain container.
class Clip {
 public:
  Clip();
  explicit Clip(std::shared_ptr<const ClipSymbol> symbol);

  int currentFrame() const { return frame_; }
  int totalFrames() const { return static_cast<int>(symbol_->frames.size()); }
  void gotoAndStop(int frame);                 // below 1: the first frame; above the count: the last one
  void gotoAndStop(const std::string& label);  // without such a label the frame stays
  void stop() { playing_ = false; }
  bool playing() const { return playing_; }

  int numChildren() const { return static_cast<int>(children_.size()); }  // drawings and clips
  Clip* getChildAt(int index) const;                                      // null for a drawing
  Clip* getChildByName(const std::string& name) const;
  Clip& addChildAt(std::unique_ptr<Clip> child, int index);  // past the end: on top

  // The width that the symbol declares, scaled as in the parent. A container is as wide as its widest child.
  double width() const;

  // Draws the clip into its parent's space, at its own place and scale.
  void draw(cairo_t* cairo, const ColorTransform& outer = {}) const;

  std::string name;
  double x = 0, y = 0, scaleX = 1, scaleY = 1;
  bool visible = true;
  ColorTransform colorTransform;

 private:
  struct Child {
    const ClipSymbol::Item* item = nullptr;  // null for a child that was added with addChildAt()
    std::unique_ptr<Clip> clip;              // null for a drawing
  };

  void build();
  void place(cairo_t* cairo) const;
  void trace(cairo_t* cairo) const;  // the outline of everything in the clip

  std::shared_ptr<const ClipSymbol> symbol_;
  ClipMatrix matrix_;  // how the frame places it
  int frame_ = 1;
  bool playing_ = true;
  std::vector<Child> children_;
};

}  // namespace quorbel
