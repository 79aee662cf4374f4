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

// One face of the packaged fonts. The game's font names lead here by one table; an unknown name gives the
// plain face.
class Font {
 public:
  static const Font& named(const std::string& name, bool bold = false, bool italic = false);

  // Pieces of the text and who can draw each: names may hold emoji and letters that only the system has.
  std::vector<std::pair<const Font*, std::string>> spans(const std::string& text) const;

  // Characters that it doesn't have are left out. Results are remembered: the same words are shown again and
  // again. `fromRight`: also signs like brackets are turned round.
  const std::vector<Glyph>& shape(const std::string& text, bool fromRight = false) const;
  bool has(char32_t character) const;
  bool canWrite(char32_t character) const;  // alone or with the system's help
  double ascent() const { return ascent_; }
  double descent() const { return descent_; }
  cairo_font_face_t* face() const;

 private:
  explicit Font(const std::string& path);           // empty: nothing can be written
  static const Font* ofSystem(char32_t character);  // null: no font has it
  struct Data;
  std::shared_ptr<Data> data_;
  double ascent_ = 0.97, descent_ = 0.24;
};

}  // namespace quorbel
