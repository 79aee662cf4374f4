#pragma once

#include <string>
#include <vector>

#include "device/Bitmap.h"
#include "stage/Font.h"
#include "stage/TextRun.h"

namespace quorbel {

// Text broken into lines and measured. Words are shaped once; another size or width only breaks them anew.
class TextLayout {
 public:
  struct Style {
    std::string font;
    bool bold = false;
    double leading = 0, letterSpacing = 0;
    bool asTyped = false;  // else a straight apostrophe is drawn as a curly one
  };

  // `markup`: as TextRun reads it; else everything is drawn as it stands.
  TextLayout(const std::string& text, const Style& style, bool markup);

  void breakLines(double size, double width);  // width 0: only at line breaks
  // Makes the lines of each paragraph similar in length, without another line. They rather end where the
  // sentence pauses.
  void balance(double width);
  int lines() const { return int(lines_.size()); }
  int ownLines() const;  // by line breaks in the text alone; 1 where they only part paragraphs
  double width() const { return width_; }
  double height() const { return height_; }
  double size() const { return size_; }

  // Draws with the text's upper left corner at (x, y), lines placed within `box` by `align`: 0 left, 0.5, 1
  // right. `coloured`: pieces that have a colour of their own are drawn in it. `rim`: the letters are so much
  // thicker on every side.
  void draw(cairo_t* cairo, double x, double y, double box, double align, bool coloured = false,
            double rim = 0) const;

 private:
  struct Piece {
    const Font* font;
    std::vector<Glyph> glyphs;
    FontTag look;
    double width;  // for size 1, without letter spacing
    int level;     // as that of its run
  };
  struct Word {
    std::string text;
    std::vector<Piece> pieces;
    bool spaceBefore = false, lineBefore = false;
    int spaceLevel = 0;
  };
  struct Line {
    std::size_t first, last;  // words [first, last)
    double width;
  };
  void shape(const TextRun& run);
  std::size_t paragraphEnd(std::size_t first) const;
  // One paragraph, each line as full as it can be, or all alike
  std::vector<Line> broken(std::size_t first, std::size_t last, double available) const;
  std::vector<Line> balanced(std::size_t first, std::size_t last, double available) const;
  void keep(std::vector<Line> lines);
  double widthOf(const Word& word, double size) const;
  double space(double size) const;
  struct Part {
    const Piece* piece;  // none: a space
    int level;
  };
  std::vector<Part> fromLeft(const Line& line) const;  // as they stand

  Style style_;
  const Font* font_;
  std::vector<Word> words_;
  std::vector<Line> lines_;
  double tallest_ = 0;  // of the pieces; lines are all as high
  double size_ = 0, width_ = 0, height_ = 0;
};

}  // namespace quorbel
