/*
 * Shows a message as three left-aligned lines with a token after each. build() creates the fields
 * and tokens, text() deals out the lines, and layout() measures them and centres the whole block
 * in the bubble.
 */
#include "tutorial/overlay/FTUE_K1_02Content.h"

#include <algorithm>

#include "core/Dimension.h"
#include "device/Split.h"

namespace quorbel {

namespace {
constexpr double GAP = 5;  // before a token
}  // namespace

void FTUE_K1_02Content::build() {
  SpeechBubbleContent::build();
  for (std::size_t line = 0; line < LINES; ++line) {
    // The first line reuses the field of the base class, so the base build() must have run before.
    lines_[line] = line ? field() : _text;
    lines_[line]->hAlign(Align::Left);
    tokens_[line] = make<MiniToken>();
    tokens_[line]->type(int(line) + 1);
    tokens_[line]->scale(Dimension::relativeScale());
    addChildren(lines_[line], tokens_[line]);
  }
}

void FTUE_K1_02Content::text(const std::string& v) {
  // Missing lines are emptied, so nothing of an earlier text remains; lines beyond the third are
  // dropped.
  const auto texts = split(v, "\n");
  for (std::size_t line = 0; line < LINES; ++line)
    lines_[line]->text(line < texts.size() ? stressed(texts[line]) : "");
}

void FTUE_K1_02Content::fontSize(int v) {
  for (const auto& line : lines_) line->fontSize(v);
}

double FTUE_K1_02Content::wordsHeight() const { return LINES * row(); }

double FTUE_K1_02Content::row() const { return tokens_[0]->height(); }

void FTUE_K1_02Content::layout(const Rectangle& viewPort) {
  const double gap = GAP * Dimension::relativeScale(), token = tokens_[0]->width(), row = this->row();
  double width = 0;
  for (std::size_t line = 0; line < LINES; ++line) {
    lines_[line]->width(viewPort.width - token - gap);
    lines_[line]->height(row);
    lines_[line]->y(double(line) * row);
    // This is the token's centre. With words ending at 100, a gap of 5 and a token 20 wide, it is
    // 115, and the line is 125 wide.
    const double end = lines_[line]->textBounds().right() + gap + token / 2;
    tokens_[line]->place(end, (double(line) + 0.5) * row);
    width = std::max(width, end + token / 2);
  }
  // Centred by the widest line: 125 in a view 200 wide leaves 37.5 on either side.
  place(viewPort.x + (viewPort.width - width) / 2, viewPort.y + (viewPort.height - LINES * row) / 2);
}

}  // namespace quorbel
