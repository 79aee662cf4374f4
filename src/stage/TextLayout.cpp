#include "stage/TextLayout.h"

#include <cairo.h>

#include <algorithm>
#include <array>

#include "stage/Font.h"

namespace quorbel {

namespace {

constexpr std::string_view FIXED_SPACE = "\u00A0", NARROW_SPACE = "\u202F";

bool beginsWithAny(std::string_view text, std::initializer_list<std::string_view> beginnings) {
  return std::any_of(beginnings.begin(), beginnings.end(), [&](auto b) { return text.starts_with(b); });
}

// French sets a space before these signs and inside guillemets; a line never breaks there.
std::string bindSpaces(std::string_view text) {
  std::string out;
  for (std::size_t i = 0; i < text.size(); ++i) {
    const auto rest = text.substr(i);
    const bool inside = out.ends_with("«");
    if (rest.starts_with(NARROW_SPACE)) {
      out += FIXED_SPACE;
      i += NARROW_SPACE.size() - 1;
    } else if (text[i] == ' ' && (inside || beginsWithAny(rest.substr(1), {"?", "!", ":", ";", "»"}))) {
      out += FIXED_SPACE;
    } else if (text[i] != '\r') {
      out += text[i];
    }
  }
  return out;
}

constexpr std::pair<std::string_view, char> ENTITIES[] = {{"&amp;", '&'},  {"&lt;", '<'},    {"&gt;", '>'},
                                                          {"&quot;", '"'}, {"&apos;", '\''}, {"&#39;", '\''}};

}  // namespace

TextLayout::TextLayout(const std::string& raw, const Style& style, bool markup)
    : style_(style), font_(&Font::named(style.font, style.bold)) {
  const std::string text = bindSpaces(raw);
  bool bold = style.bold, italic = false;
  Word word;
  std::string run;
  auto endRun = [&] {
    if (run.empty()) return;
    const Font& font = Font::named(style.font, bold, italic);
    Piece piece{&font, font.shape(run), 0};
    for (const auto& glyph : piece.glyphs) piece.width += glyph.advance;
    word.pieces.push_back(std::move(piece));
    run.clear();
  };
  auto endWord = [&](bool spaceNext, bool lineNext) {
    endRun();
    words_.push_back(std::move(word));
    word = Word{{}, spaceNext, lineNext};
  };
  for (std::size_t i = 0; i < text.size(); ++i) {
    const std::string_view rest = std::string_view(text).substr(i);
    if (markup && text[i] == '<') {
      const auto end = rest.find('>');
      if (end == std::string_view::npos) break;
      const auto tag = rest.substr(0, end + 1);
      endRun();
      if (tag == "<b>") bold = true;
      if (tag == "</b>") bold = style.bold;
      if (tag == "<i>") italic = true;
      if (tag == "</i>") italic = false;
      if (tag.starts_with("<br")) endWord(false, true);
      i += end;
      continue;
    }
    if (markup && text[i] == '&') {
      auto found = std::find_if(std::begin(ENTITIES), std::end(ENTITIES),
                                [&](const auto& entity) { return rest.starts_with(entity.first); });
      if (found != std::end(ENTITIES)) {
        run += found->second;
        i += found->first.size() - 1;
        continue;
      }
    }
    if (text[i] == ' ') {
      endWord(true, false);
    } else if (text[i] == '\n') {
      endWord(false, true);
    } else {
      run += text[i];
    }
  }
  endWord(false, false);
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

void TextLayout::breakLines(double size, double available) {
  size_ = size;
  lines_.clear();
  width_ = 0;
  Line line{0, 0, 0};
  auto end = [&](std::size_t next) {
    width_ = std::max(width_, line.width);
    lines_.push_back(line);
    line = {next, next, 0};
  };
  for (std::size_t i = 0; i < words_.size(); ++i) {
    const double own = widthOf(words_[i], size), gap = words_[i].spaceBefore ? space(size) : 0;
    if (words_[i].lineBefore) {
      end(i);
    } else if (available > 0 && i > line.first && line.width + gap + own > available + 0.01) {
      end(i);
    }
    line.width += (i > line.first ? gap : 0) + own;
    line.last = i + 1;
  }
  end(words_.size());
  const double one = (font_->ascent() + font_->descent()) * size;
  height_ = one * lines() + style_.leading * (lines() - 1);
}

void TextLayout::balance() {
  const int count = lines();
  if (count < 2) return;
  constexpr int STEPS = 8;
  double tooNarrow = width_ / 2, enough = width_;
  for (int i = 0; i < STEPS; ++i) {
    const double middle = (tooNarrow + enough) / 2;
    breakLines(size_, middle);
    (lines() > count ? tooNarrow : enough) = middle;
  }
  breakLines(size_, enough);
}

void TextLayout::draw(cairo_t* cairo, double x, double y, double box, double align) const {
  const double step = (font_->ascent() + font_->descent()) * size_ + style_.leading;
  double base = y + font_->ascent() * size_;
  std::vector<cairo_glyph_t> drawn;
  for (const auto& line : lines_) {
    double at = x + (box - line.width) * align;
    for (std::size_t i = line.first; i < line.last; ++i) {
      if (i > line.first && words_[i].spaceBefore) at += space(size_);
      for (const auto& piece : words_[i].pieces) {
        drawn.clear();
        for (const auto& glyph : piece.glyphs) {
          drawn.push_back({glyph.index, at + glyph.dx * size_, base + glyph.dy * size_});
          at += glyph.advance * size_ + style_.letterSpacing;
        }
        if (!piece.font->face()) continue;
        cairo_set_font_face(cairo, piece.font->face());
        cairo_set_font_size(cairo, size_);
        cairo_show_glyphs(cairo, drawn.data(), int(drawn.size()));
      }
    }
    base += step;
  }
}

}  // namespace quorbel
