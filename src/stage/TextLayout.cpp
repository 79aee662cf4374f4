#include "stage/TextLayout.h"

#include <cairo.h>

#include <algorithm>

#include "stage/ink.h"

namespace quorbel {

namespace {

// Letterings have a wide space: before a sign it would part it from its word.
constexpr double WIDE = 0.3, NARROWED = 0.4;
void narrowFixedSpaces(const Font& font, std::vector<Glyph>& glyphs) {
  const auto& space = font.shape(std::string(TextRun::FIXED_SPACE));
  if (space.empty() || space[0].advance < WIDE) return;
  for (auto& glyph : glyphs)
    if (glyph.index == space[0].index) glyph.advance *= NARROWED;
}

}  // namespace

TextLayout::TextLayout(const std::string& text, const Style& style, bool markup)
    : style_(style), font_(&Font::named(style.font, style.bold)), words_(1) {
  using Next = TextRun::Next;
  for (const TextRun& run : TextRun::read(text, markup, style.bold, style.asTyped)) {
    if (!run.text.empty()) shape(run);
    if (run.next != Next::SameWord)
      words_.push_back({{}, run.next == Next::AfterSpace, run.next == Next::OnNewLine});
  }
  if (tallest_ <= 0) tallest_ = 1;
}

void TextLayout::shape(const TextRun& run) {
  for (const auto& [font, text] : Font::named(style_.font, run.bold, run.italic).spans(run.text)) {
    Piece piece{font, font->shape(text), run.look, 0};
    narrowFixedSpaces(*font, piece.glyphs);
    for (const auto& glyph : piece.glyphs) piece.width += glyph.advance * piece.look.scale;
    tallest_ = std::max(tallest_, piece.look.scale);
    words_.back().pieces.push_back(std::move(piece));
  }
}

double TextLayout::widthOf(const Word& word, double size) const {
  double width = 0;
  for (const auto& piece : word.pieces)
    width += piece.width * size + style_.letterSpacing * double(piece.glyphs.size());
  return width;
}

double TextLayout::space(double size) const {
  const auto& glyphs = font_->shape(" ");
  return (glyphs.empty() ? 0.28 : glyphs[0].advance) * size + style_.letterSpacing;
}

std::size_t TextLayout::paragraphEnd(std::size_t first) const {
  const auto next = std::find_if(words_.begin() + std::ptrdiff_t(first) + 1, words_.end(),
                                 [](const Word& word) { return word.lineBefore; });
  return std::size_t(next - words_.begin());
}

std::vector<TextLayout::Line> TextLayout::broken(std::size_t first, std::size_t last,
                                                 double available) const {
  std::vector<Line> lines;
  Line line{first, first, 0};
  for (std::size_t i = first; i < last; ++i) {
    const double own = widthOf(words_[i], size_), gap = words_[i].spaceBefore ? space(size_) : 0;
    if (available > 0 && i > line.first && line.width + gap + own > available + 0.01) {
      lines.push_back(line);
      line = {i, i, 0};
    }
    line.width += (i > line.first ? gap : 0) + own;
    line.last = i + 1;
  }
  lines.push_back(line);
  return lines;
}

int TextLayout::ownLines() const {
  const auto isInside = [](const Word& before, const Word& word) {
    return word.lineBefore && !word.pieces.empty() && !before.pieces.empty();
  };
  if (std::adjacent_find(words_.begin(), words_.end(), isInside) == words_.end()) return 1;
  return 1 +
         int(std::count_if(words_.begin(), words_.end(), [](const Word& word) { return word.lineBefore; }));
}

void TextLayout::keep(std::vector<Line> lines) {
  lines_ = std::move(lines);
  width_ = 0;
  for (const Line& line : lines_) width_ = std::max(width_, line.width);
  const double one = (font_->ascent() + font_->descent()) * size_ * tallest_;
  height_ = one * this->lines() + style_.leading * (this->lines() - 1);
}

void TextLayout::breakLines(double size, double available) {
  size_ = size;
  std::vector<Line> all;
  for (std::size_t first = 0, last; first < words_.size(); first = last) {
    last = paragraphEnd(first);
    const auto lines = broken(first, last, available);
    all.insert(all.end(), lines.begin(), lines.end());
  }
  keep(std::move(all));
}

void TextLayout::balance() {
  constexpr int STEPS = 8;
  std::vector<Line> all;
  for (std::size_t at = 0, next; at < lines_.size(); at = next) {
    const std::size_t first = lines_[at].first, last = paragraphEnd(first);
    double enough = 0;
    for (next = at; next < lines_.size() && lines_[next].last <= last; ++next)
      enough = std::max(enough, lines_[next].width);
    double tooNarrow = enough / 2;
    for (int i = 0; i < STEPS && next - at > 1; ++i) {
      const double middle = (tooNarrow + enough) / 2;
      (broken(first, last, middle).size() > next - at ? tooNarrow : enough) = middle;
    }
    const auto lines = broken(first, last, enough);
    all.insert(all.end(), lines.begin(), lines.end());
  }
  keep(std::move(all));
}

void TextLayout::draw(cairo_t* cairo, double x, double y, double box, double align, bool coloured) const {
  const double step = (font_->ascent() + font_->descent()) * size_ * tallest_ + style_.leading;
  double base = y + font_->ascent() * size_ * tallest_;
  std::vector<cairo_glyph_t> drawn;
  for (const auto& line : lines_) {
    double at = x + (box - line.width) * align;
    for (std::size_t i = line.first; i < line.last; ++i) {
      if (i > line.first && words_[i].spaceBefore) at += space(size_);
      for (const auto& piece : words_[i].pieces) {
        const double size = size_ * piece.look.scale;
        drawn.clear();
        for (const auto& glyph : piece.glyphs) {
          drawn.push_back({glyph.index, at + glyph.dx * size, base + glyph.dy * size});
          at += glyph.advance * size + style_.letterSpacing;
        }
        if (!piece.font->face()) continue;
        cairo_set_font_face(cairo, piece.font->face());
        cairo_set_font_size(cairo, size);
        cairo_save(cairo);
        if (coloured && piece.look.color) ink(cairo, *piece.look.color);
        cairo_show_glyphs(cairo, drawn.data(), int(drawn.size()));
        cairo_restore(cairo);
      }
    }
    base += step;
  }
}

}  // namespace quorbel
