/*
 * Turns a text into words, words into lines and lines into glyphs on a cairo context. The
 * constructor shapes every run for size 1, so another size only needs a multiplication.
 * breakLines() has to come next: it sets the size and fills the lines that balance(), the measures
 * and draw() work with. balance() regroups the words of those lines, and both hand their result to
 * keep(), which replaces lines and measures together.
 */
#include "stage/TextLayout.h"

#include <cairo.h>

#include <algorithm>
#include <limits>

#include "stage/directions.h"
#include "stage/ink.h"

namespace quorbel {

namespace {

// Decorative fonts have a wide space. Before a sign like "!" it would part the sign from its word.
constexpr double WIDE = 0.3, NARROWED = 0.4;
// Finds the space by its glyph index, so `glyphs` must come from this same font. Advances are for
// size 1: one of 0.5 shrinks to 0.2, while one of 0.28 stays.
void narrowFixedSpaces(const Font& font, std::vector<Glyph>& glyphs) {
  const auto& space = font.shape(std::string(TextRun::FIXED_SPACE));
  if (space.empty() || space[0].advance < WIDE) return;
  for (auto& glyph : glyphs)
    if (glyph.index == space[0].index) glyph.advance *= NARROWED;
}

bool endsWithOneOf(std::string_view signs, std::string_view word) {
  return !word.empty() && signs.find(word.back()) != signs.npos;
}

// The ellipsis takes several bytes in UTF-8 and endsWithOneOf() compares only the last one, so it
// is tested as a whole, like » below.
bool endsSentence(std::string_view word) { return endsWithOneOf(".?!", word) || word.ends_with("…"); }

bool endsPhrase(std::string_view word) {
  return endsSentence(word) || endsWithOneOf(",;:", word) || word.ends_with("»");
}

// A quotation's first word, alone.
bool opensQuotation(std::string_view word) {
  // The last fixed space must lie right behind the sign: "« Le" passes, but not "« Quoi ?" with
  // its second fixed space.
  constexpr std::string_view SIGN = "«";
  return word.starts_with(SIGN) && word.rfind(TextRun::FIXED_SPACE) == SIGN.size();
}

// As in "20 crédits" and "1 000": one reads on.
bool isNumber(std::string_view word) {
  return !word.empty() && word.find_first_not_of("0123456789") == word.npos;
}

bool isCapital(char letter) { return letter >= 'A' && letter <= 'Z'; }

constexpr double ANOTHER_LINE = 1000;             // more than all that other breaks could save
constexpr double INSIDE_WORD = ANOTHER_LINE / 2;  // a long one breaks only where that saves a line

// What a line break costs, in what uneven lines do: squares of their shares of the width. Readers pause after
// a phrase and before a quotation. They stumble where a little word or the first one of a quotation
// or sentence is left behind, and inside a name; most of all where a phrase ends with the first word of a
// line. A number is parted from what it counts only where they don't fit into one line.
double costOfBreak(std::string_view before, std::string_view after, bool opensSentence) {
  // These weigh against what evenness saves in balanced(). Going from shares of 0.9 and 0.5 to 0.7
  // twice saves 0.08, less than the 0.09 between ORDINARY and STUMBLE, so it isn't worth a
  // stumble.
  constexpr double PAUSE = 0, ORDINARY = 0.04, STUMBLE = 0.13, TOO_LATE = 0.15, TORN = 2 * ANOTHER_LINE;
  constexpr std::size_t LITTLE = 3;
  // Tested first, so that a number holds on even to a quotation. At 2000 a tear costs more than
  // another line.
  if (isNumber(before)) return TORN;
  if (before.empty() || after.empty() || endsPhrase(before) || after.starts_with("«")) return PAUSE;
  if (endsPhrase(after)) return TOO_LATE;
  const bool isName = isCapital(before.front()) && isCapital(after.front());
  return isName || opensSentence || before.size() <= LITTLE || opensQuotation(before) ? STUMBLE : ORDINARY;
}

}  // namespace

TextLayout::TextLayout(const std::string& text, const Style& style, bool markup)
    : style_(style), font_(&Font::named(style.font, style.bold)), words_(1) {
  using Next = TextRun::Next;
  // The list starts with one empty word, so shape() can always add to the last. A run that ends
  // its word opens the next one, which notes what parted them; "ab <b>cd</b>ef" gives "ab" and
  // "cdef", the latter in two pieces.
  for (const TextRun& run : findDirections(TextRun::read(text, markup, style.bold, style.asTyped))) {
    if (!run.text.empty()) shape(run);
    if (run.next != Next::SameWord)
      words_.push_back({"", {}, run.next == Next::AfterSpace, run.next == Next::OnNewLine, run.spaceLevel});
  }
  // Without any piece, a line would have no height. An empty text is as tall as one line in the
  // plain font.
  if (tallest_ <= 0) tallest_ = 1;
}

void TextLayout::shape(const TextRun& run) {
  // Collected over all looks, so that the rules for breaks see the comma in "<b>Alex</b>," too.
  words_.back().text += run.text;
  for (const auto& [font, text] : Font::named(style_.font, run.bold, run.italic).spans(run.text)) {
    Piece piece{font, font->shape(text, run.level % 2 == 1), run.look, 0, run.level};
    // Has to come before the sum, or the width would count wide spaces where draw() moves on by
    // narrowed ones.
    narrowFixedSpaces(*font, piece.glyphs);
    for (const auto& glyph : piece.glyphs) piece.width += glyph.advance * piece.look.scale;
    tallest_ = std::max(tallest_, piece.look.scale);
    words_.back().pieces.push_back(std::move(piece));
  }
}

// Letter spacing doesn't grow with the size and follows each glyph, the last one too: 2.5 at size
// 20 with 4 glyphs and a spacing of 1 gives 54.
double TextLayout::widthOf(const Word& word, double size) const {
  double width = 0;
  for (const auto& piece : word.pieces)
    width += piece.width * size + style_.letterSpacing * double(piece.glyphs.size());
  return width;
}

// Breaking and drawing both use this width, taken from the plain font whatever the looks beside
// the space, so lines are drawn as wide as they were measured.
double TextLayout::space(double size) const {
  const auto& glyphs = font_->shape(" ");
  return (glyphs.empty() ? 0.28 : glyphs[0].advance) * size + style_.letterSpacing;
}

std::size_t TextLayout::paragraphEnd(std::size_t first) const {
  // Starts behind `first`, which may itself have a line break before it. Otherwise the paragraph
  // would be empty and breakLines() would never move on.
  const auto next = std::find_if(words_.begin() + std::ptrdiff_t(first) + 1, words_.end(),
                                 [](const Word& word) { return word.lineBefore; });
  return std::size_t(next - words_.begin());
}

std::vector<TextLayout::Line> TextLayout::broken(std::size_t first, std::size_t last,
                                                 double available) const {
  std::vector<Line> lines;
  for (std::size_t begin = first; begin < last; begin = lines.back().last) {
    // `full` takes all words that fit, `line` stops before a number at its end. If "20" still fits
    // but "crédits" doesn't, "20" moves down as well.
    Line full{begin, begin, 0}, line = full;
    for (std::size_t i = begin; i < last; ++i) {
      const double gap = i > begin && words_[i].spaceBefore ? space(size_) : 0;
      const double width = full.width + gap + widthOf(words_[i], size_);
      // The first word is taken however wide it is, so each line moves on by at least one. The
      // 0.01 absorbs rounding.
      if (available > 0 && i > begin && width > available + 0.01) break;
      full = {begin, i + 1, width};
      if (i + 1 == last || !isNumber(words_[i].text)) line = full;
    }
    // `line` is still empty if only numbers fitted; then they are parted after all.
    lines.push_back(line.last > begin ? line : full);
  }
  return lines;
}

int TextLayout::ownLines() const {
  const auto isInside = [](const Word& before, const Word& word) {
    return word.lineBefore && !word.pieces.empty() && !before.pieces.empty();
  };
  // A break counts as the text's own only between two words that aren't empty. "a\nb" gives 2 and
  // "a\n\nb" gives 1, but "a\nb\n\nc" gives 4, with its empty line.
  if (std::adjacent_find(words_.begin(), words_.end(), isInside) == words_.end()) return 1;
  return 1 +
         int(std::count_if(words_.begin(), words_.end(), [](const Word& word) { return word.lineBefore; }));
}

void TextLayout::keep(std::vector<Line> lines) {
  lines_ = std::move(lines);
  width_ = 0;
  for (const Line& line : lines_) width_ = std::max(width_, line.width);
  // draw() steps by the same height plus leading; change both together. Leading lies between lines
  // only: three of 20 with a leading of 4 make 68.
  const double one = (font_->ascent() + font_->descent()) * size_ * tallest_;
  height_ = one * this->lines() + style_.leading * (this->lines() - 1);
}

void TextLayout::breakLines(double size, double available) {
  // Set first, because broken() measures with it.
  size_ = size;
  std::vector<Line> all;
  for (std::size_t first = 0, last; first < words_.size(); first = last) {
    last = paragraphEnd(first);
    const auto lines = broken(first, last, available);
    all.insert(all.end(), lines.begin(), lines.end());
  }
  keep(std::move(all));
}

// The best lines up to a word are a last one and the best ones before that.
std::vector<TextLayout::Line> TextLayout::balanced(std::size_t first, std::size_t last,
                                                   double available) const {
  struct Way {
    double cost;
    Line line;
  };
  std::vector<Way> best{{0, {first, first, 0}}};  // up to each word
  // best[k] is the cheapest way to set the first k words, with its last line. That line grows
  // backwards from `end` until it no longer fits.
  for (std::size_t end = first + 1; end <= last; ++end) {
    best.push_back({std::numeric_limits<double>::max(), {}});
    double width = 0;
    for (std::size_t begin = end; begin-- > first;) {
      width += widthOf(words_[begin], size_);
      // A word alone is taken even if it is too wide, so there is a way up to every word.
      if (begin + 1 < end) {
        if (words_[begin + 1].spaceBefore) width += space(size_);
        if (width > available + 0.01) break;
      }
      // Squares favour even lines: with 100 available, 90 and 50 cost 0.81 + 0.25 = 1.06, twice 70
      // only 0.98. `available` must be above 0 here.
      const double share = width / available;
      double cost = best[begin - first].cost + ANOTHER_LINE + share * share;
      if (begin > first) {
        // True if the word before the break is the first of a sentence: in "Fini. Demain tout", a
        // break before "tout" leaves "Demain" behind.
        const bool opensSentence = begin > first + 1 && endsSentence(words_[begin - 2].text);
        cost += words_[begin].spaceBefore
                    ? costOfBreak(words_[begin - 1].text, words_[begin].text, opensSentence)
                    : INSIDE_WORD;
      }
      if (cost < best.back().cost) best.back() = {cost, {begin, end, width}};
    }
  }
  std::vector<Line> lines;
  // Each line begins where the one before it ends, so the way is followed from the last word back
  // and then reversed.
  for (std::size_t end = last; end > first; end = lines.back().first) lines.push_back(best[end - first].line);
  std::reverse(lines.begin(), lines.end());
  return lines;
}

// Needs the lines of breakLines() for the same width. A paragraph that fits into one line keeps
// it.
void TextLayout::balance(double available) {
  std::vector<Line> all;
  for (std::size_t at = 0, next; at < lines_.size(); at = next) {
    const std::size_t first = lines_[at].first, last = paragraphEnd(first);
    for (next = at + 1; next < lines_.size() && lines_[next].last <= last;) ++next;
    const auto lines = next - at > 1 ? balanced(first, last, available) : std::vector{lines_[at]};
    all.insert(all.end(), lines.begin(), lines.end());
  }
  keep(std::move(all));
}

// What has a level is turned round, the highest first.
std::vector<TextLayout::Part> TextLayout::fromLeft(const Line& line) const {
  std::vector<Part> parts;
  for (std::size_t i = line.first; i < line.last; ++i) {
    // The space before a line's first word is dropped, as it is when lines are measured.
    if (i > line.first && words_[i].spaceBefore) parts.push_back({nullptr, words_[i].spaceLevel});
    for (const auto& piece : words_[i].pieces) parts.push_back({&piece, piece.level});
  }
  int highest = 0;
  for (const Part& part : parts) highest = std::max(highest, part.level);
  // Parts b D E c with levels 1 2 2 1 become b E D c, then c D E b: the inner ones are turned
  // twice and read forwards again.
  for (int level = highest; level > 0; --level) {
    const auto isInside = [level](const Part& part) { return part.level >= level; };
    for (auto first = parts.begin(), last = first; first != parts.end(); first = last) {
      first = std::find_if(last, parts.end(), isInside);
      last = std::find_if_not(first, parts.end(), isInside);
      std::reverse(first, last);
    }
  }
  return parts;
}

void TextLayout::draw(cairo_t* cairo, double x, double y, double box, double align, bool coloured,
                      double rim) const {
  cairo_set_line_join(cairo, CAIRO_LINE_JOIN_ROUND);
  cairo_set_line_width(cairo, 2 * rim);
  const double step = (font_->ascent() + font_->descent()) * size_ * tallest_ + style_.leading;
  double base = y + font_->ascent() * size_ * tallest_;
  std::vector<cairo_glyph_t> drawn;
  for (const auto& line : lines_) {
    double at = x + (box - line.width) * align;
    for (const auto& [piece, level] : fromLeft(line)) {
      if (!piece) {
        at += space(size_);
        continue;
      }
      const double size = size_ * piece->look.scale;
      drawn.clear();
      for (const auto& glyph : piece->glyphs) {
        drawn.push_back({glyph.index, at + glyph.dx * size, base + glyph.dy * size});
        at += glyph.advance * size + style_.letterSpacing;
      }
      // Checked only after `at` has moved on, so that what follows keeps its place.
      if (!piece->font->face()) continue;
      cairo_set_font_face(cairo, piece->font->face());
      cairo_set_font_size(cairo, size);
      // Keeps a piece's own colour from reaching the next one.
      cairo_save(cairo);
      if (coloured && piece->look.color) ink(cairo, *piece->look.color);
      cairo_show_glyphs(cairo, drawn.data(), int(drawn.size()));
      if (rim > 0) {
        cairo_glyph_path(cairo, drawn.data(), int(drawn.size()));
        cairo_stroke(cairo);
      }
      cairo_restore(cairo);
    }
    base += step;
  }
}

}  // namespace quorbel
