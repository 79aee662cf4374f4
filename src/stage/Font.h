#pragma once

#include <memory>
#include <string>
#include <vector>

typedef struct _cairo_font_face cairo_font_face_t;

namespace quorbel {

// A glyph of a shaped text; all measures are for a font size of 1.
struct Glyph {
  unsigned long index;
  double advance, dx, dy;
};

// A font that comes with the game or with the system. The game's own names for fonts are mapped to files in
// one table; an unknown name gives the plain font.
class Font {
 public:
  static const Font& named(const std::string& name, bool bold = false, bool italic = false);

  // Splits the text into pieces, each with the font that can draw it: players' names may hold emoji and
  // letters that only the system's fonts have.
  std::vector<std::pair<const Font*, std::string>> spans(const std::string& text) const;

  // Returns the glyphs that draw the text, without characters that the font lacks. With `fromRight` the text
  // is read from the right, and signs like brackets are mirrored. The results are kept, as the same words are
  // shown again and again.
  const std::vector<Glyph>& shape(const std::string& text, bool fromRight = false) const;
  bool has(char32_t character) const;
  bool canWrite(char32_t character) const;  // with this font or another one
  double ascent() const { return ascent_; }
  double descent() const { return descent_; }
  cairo_font_face_t* face() const;

 private:
  explicit Font(const std::string& path);           // an empty path gives a font without characters
  static const Font* ofSystem(char32_t character);  // another font that has the character, or null
  struct Data;
  std::shared_ptr<Data> data_;
  double ascent_ = 0.97, descent_ = 0.24;
};

}  // namespace quorbel
