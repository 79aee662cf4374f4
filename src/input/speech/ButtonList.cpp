#include "input/speech/ButtonList.h"

#include <algorithm>

#include "ui/buttons/AnswerButton.h"

namespace quorbel {

namespace {
constexpr double FONT_SIZE = 36;
}

void ButtonList::show(const std::vector<std::string>& texts, int state) {
  hide();
  const int count = std::min(most_, int(texts.size()));
  double y = (most_ - count) * (height_ + gap_) / 2;
  for (int i = 0; i < count; ++i, y += height_ + gap_) {
    const std::string& text = texts[std::size_t(i)];
    auto button = make<AnswerButton>(AnswerButton::TYPE_DUO, state);
    button->width(width_);
    button->height(height_);
    button->fontSize(FONT_SIZE);
    button->text(text);
    button->y(y);
    button->addEventListener(BaseButton::CLICK, {this, [this, text] { chosen_(text); }});
    addChild(button);
  }
}

}  // namespace quorbel
