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
    bool asTyped = false;  // otherwise a straight apostrophe is drawn as a curly one
  };

  // With `markup` tags count, as TextRun reads them; otherwise they are drawn like all text.
  TextLayout(const std::string& text, const Style& style, bool markup);

  void breakLines(double size, double width);  // width 0: breaks lines only where the text has line breaks
  // Makes the lines of each paragraph similar in length, without adding one. Lines end where the sentence
  // pauses, if possible.
  void balance(double width);
  int lines() const { return int(lines_.size()); }
  // How many lines the text asks for by its own line breaks; 1 if they only separate paragraphs.
  int ownLines() const;
  double width() const { return width_; }
  double height() const { return height_; }
  double size() const { return size_; }

  // Draws the text with its upper left corner at (x, y). `box` is the width in which the lines are aligned:
  // `align` is 0 for left, 0.5 for the middle and 1 for right. With `coloured`, pieces that have a colour of
  // their own are drawn in it. `rim` makes the letters thicker by so much on every side.
  void draw(cairo_t* cairo, double x, double y, double box, double align, bool coloured = false,
            double rim = 0) const;

 private:
  struct Piece {
    const Font* font;
    std::vector<Glyph> glyphs;
    FontTag look;
    double width;  // for size 1, without letter spacing
    int level;     // see findDirections()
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
  // Both break a paragraph into lines: broken() makes each line as full as possible, balanced() makes them
  // similar in length.
  std::vector<Line> broken(std::size_t first, std::size_t last, double available) const;
  std::vector<Line> balanced(std::size_t first, std::size_t last, double available) const;
  void keep(std::vector<Line> lines);
  double widthOf(const Word& word, double size) const;
  double space(double size) const;
  struct Part {
    const Piece* piece;  // null for a space
    int level;
  };
  std::vector<Part> fromLeft(const Line& line) const;  // in the order in which they are drawn

  Style style_;
  const Font* font_;
  std::vector<Word> words_;
  std::vector<Line> lines_;
  double tallest_ = 0;  // scale of the tallest piece, which gives all lines their height
  double size_ = 0, width_ = 0, height_ = 0;
};

}  // namespace quorbel
