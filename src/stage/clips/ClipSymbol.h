#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

typedef struct _cairo cairo_t;

namespace quorbel {

// Per channel (red, green, blue, alpha; 0 to 1): shown = drawn * multiplier + offset, limited to 0..1.
struct ColorTransform {
  double multiplier[4] = {1, 1, 1, 1};
  double offset[4] = {0, 0, 0, 0};

  double apply(int channel, double value) const;
  ColorTransform inside(const ColorTransform& outer) const;  // first this one, then the outer one
};

// Same order as Cairo's matrix.
struct ClipMatrix {
  double xx = 1, yx = 0, xy = 0, yy = 1, x = 0, y = 0;
};

struct ClipPaint {
  struct Stop {
    double offset;
    std::uint32_t rgba;
  };
  enum Kind { NONE, SOLID, LINEAR, RADIAL };

  void set(cairo_t* cairo, const ColorTransform& color) const;

  Kind kind = NONE;
  std::uint32_t rgba = 0;
  double geometry[6] = {};  // linear: from x, y, to x, y; radial: focus x, y, 0, centre x, y, radius
  ClipMatrix matrix;        // from the gradient's space into the drawing's
  std::vector<Stop> stops;
};

// An outline that is filled and stroked, or one that clips all shapes until END_CUT.
struct ClipShape {
  enum Kind { DRAW, CUT, END_CUT };

  void trace(cairo_t* cairo) const;
  void draw(cairo_t* cairo, const ColorTransform& color) const;

  Kind kind = DRAW;
  std::vector<char> commands;  // M, L, C or Z
  std::vector<float> points;
  ClipPaint fill, stroke;
  double strokeWidth = 0;
};

// What a library holds under one name: frames, each a list of drawings and of instances of other symbols.
struct ClipSymbol {
  struct Item {
    std::shared_ptr<std::vector<ClipShape>> drawing;  // either this, which frames that look alike share
    std::shared_ptr<const ClipSymbol> symbol;         // or an instance of this
    std::string name;
    std::string mask;  // name of the sibling whose outline clips this item
    ClipMatrix matrix;
  };
  struct Frame {
    std::string label;
    std::vector<Item> items;
  };
  struct Bounds {
    double x = 0, y = 0, width = 0, height = 0;
  };

  std::vector<Frame> frames;  // at least one
  Bounds bounds;              // the size that the artist has declared, whatever the frames show
};

}  // namespace quorbel
