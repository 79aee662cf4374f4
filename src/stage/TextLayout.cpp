#include "stage/TextLayout.h"

#include <cairo.h>

#include <algorithm>
#include <array>
#include <cctype>

#include "stage/Font.h"
#include "stage/ink.h"

namespace quorbel {

namespace {

constexpr std::string_view FIXED_SPACE = "\u00A0", NARROW_SPACE = "\u202F",
                           NO_SPACE = "\u200B";  // where a long word may break

bool beginsWithAny(std::string_view text, std::initializer_list<std::string_view> beginnings) {
  return std::any_of(beginnings.begin(), beginnings.end(), [&](auto b) { return text.starts_with(b); });
}

bool isLetter(char c) { return std::isalpha(std::uint8_t(c)) || std::uint8_t(c) >= 0x80; }

// As in "l'an" and "d'1 kilo", also where a name in bold follows: "d'<b>Alex</b>".
bool isApostrophe(std::string_view text, std::size_t at) {
  if (text[at] != '\'' || at == 0) return false;
  auto next = text.substr(at + 1);
  if (next.starts_with('<')) next.remove_prefix(std::min(next.find('>'), next.size() - 1) + 1);
  return !next.empty() && isLetter(text[at - 1]) &&
         (isLetter(next[0]) || std::isdigit(std::uint8_t(next[0])));
}

// As printers set French. It has a space before these signs and inside guillemets: a line never breaks there.
std::string typeset(std::string_view text, bool asTyped) {
  std::string out;
  for (std::size_t i = 0; i < text.size(); ++i) {
    const auto rest = text.substr(i);
    const bool inside = out.ends_with("«");
    if (rest.starts_with(NARROW_SPACE)) {
      out += FIXED_SPACE;
      i += NARROW_SPACE.size() - 1;
    } else if (text[i] == ' ' && (inside || beginsWithAny(rest.substr(1), {"?", "!", ":", ";", "»"}))) {
      out += FIXED_SPACE;
    } else if (!asTyped && isApostrophe(text, i)) {
      out += "’";
    } else if (text[i] != '\r') {
      out += text[i];
    }
  }
  return out;
}

// Letterings have a wide space: before a sign it would part it from its word.
constexpr double WIDE = 0.3, NARROWED = 0.4;
void narrowFixedSpaces(const Font& font, std::vector<Glyph>& glyphs) {
  const auto& space = font.shape(std::string(FIXED_SPACE));
  if (space.empty() || space[0].advance < WIDE) return;
  for (auto& glyph : glyphs)
    if (glyph.index == space[0].index) glyph.advance *= NARROWED;
}

constexpr std::pair<std::string_view, char> ENTITIES[] = {{"&amp;", '&'},  {"&lt;", '<'},    {"&gt;", '>'},
                                                          {"&quot;", '"'}, {"&apos;", '\''}, {"&#39;", '\''}};

}  // namespace

TextLayout::TextLayout(const std::string& raw, const Style& style, bool markup)
    : style_(style), font_(&Font::named(style.font, style.bold)) {
  const std::string text = typeset(raw, style.asTyped);
  bool bold = style.bold, italic = false;
  Word word;
  std::string run;
  std::vector<FontTag> looks{{}};  // the innermost last
  auto endRun = [&] {
    if (run.empty()) return;
    for (const auto& [font, text] : Font::named(style.font, bold, italic).spans(run)) {
      Piece piece{font, font->shape(text), looks.back(), 0};
      narrowFixedSpaces(*font, piece.glyphs);
      for (const auto& glyph : piece.glyphs) piece.width += glyph.advance * piece.look.scale;
      tallest_ = std::max(tallest_, piece.look.scale);
      word.pieces.push_back(std::move(piece));
    }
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
      if (tag.starts_with("<font ")) looks.push_back(FontTag::read(tag, looks.back()));
      if (tag == "</font>" && looks.size() > 1) looks.pop_back();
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
    } else if (rest.starts_with(NO_SPACE)) {
      endWord(false, false);
      i += NO_SPACE.size() - 1;
    } else if (text[i] == '\n') {
      endWord(false, true);
    } else {
      run += text[i];
    }
  }
  endWord(false, false);
  if (tallest_ <= 0) tallest_ = 1;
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
