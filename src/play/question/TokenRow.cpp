#include "play/question/TokenRow.h"

#include <algorithm>
#include <numeric>

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double PACKED = 0.94;  // share of a token's width that the row counts with
constexpr double RECOIL = 5, MOVE = 0.5;
}  // namespace

TokenRow::Counts TokenRow::countsOf(const std::vector<int>& points) {
  Counts counts{};
  for (const int value : points)
    ++counts[std::size_t(std::max(TokenParts::kindOf(value), TokenParts::UNICOLOR) - 1)];
  return counts;
}

void TokenRow::build() {
  for (auto& token : tokens_) {
    token = make<MiniToken>();
    addChild(token);
  }
  pitch_ = tokens_[0]->width() * PACKED;
  const double middle = tokens_[0]->height() * PACKED / 2 - 2;
  for (const auto& token : tokens_) token->y(middle);
  for (auto& separator : separators_) {
    separator = picture("header_token_separator");
    separator->y(-5);
    addChild(separator);
  }
  selector_ = picture("header_token_selector");
  selector_->y(Dimension::stageScale() == 2 ? -12 : -13);
  addChild(selector_);
}

void TokenRow::updateTextures() {
  for (const auto& separator : separators_) separator->texture(textureNamed("header_token_separator"));
  selector_->texture(textureNamed("header_token_selector"));
}

void TokenRow::showSlots(const std::vector<int>& points) {
  const double left = (WIDTH - COUNT * pitch_ - (COUNT - 1) * DISTANCE) / 2;
  for (int i = 0; i < COUNT; ++i) {
    tokens_[i]->type(i < int(points.size()) ? TokenParts::kindOf(points[i]) : TokenParts::EMPTY);
    tokens_[i]->x(left + i * (pitch_ + DISTANCE) + pitch_ / 2);
  }
  for (const auto& separator : separators_) separator->visible(false);
  selector_->visible(true);
}

void TokenRow::select(int slot) {
  if (slot >= 0 && slot < COUNT) selector_->x(tokens_[slot]->x() - selector_->width() / 2);
}

void TokenRow::showGroups(const Counts& counts) {
  left_ = counts;
  spent_ = {};
  int next = COUNT;
  for (int group = GROUPS; group-- > 0;) {
    for (int i = 0; i < counts[group] && next > 0; ++i) tokens_[--next]->type(group + 1);
  }
  spent_[0] = next;
  while (next > 0) tokens_[--next]->hide();
  selector_->visible(false);
  pack();
}

void TokenRow::use(int group, int answerType) {
  if (left_[group] <= 0) return;
  int index = spent_[group];
  for (int before = 0; before < group; ++before) index += left_[before] + spent_[before];
  tokens_[index]->showAnswerAnimation(answerType);
  --left_[group];
  ++spent_[group];
  pack(index);
  Game::fxSound().playFx(SoundEnum::POPUP_OPEN);
}

int TokenRow::left() const { return std::accumulate(left_.begin(), left_.end(), 0); }

// Centres what is left. After a token was spent its neighbours first recoil from it, then close up.
void TokenRow::pack(int spent) {
  const int total = left();
  const int gaps = std::max(GROUPS - 1 - int(std::count(left_.begin(), left_.end(), 0)), 0);
  const double separatorWidth = separators_[0]->width() + DISTANCE;
  double x = (WIDTH - pitch_ * total - DISTANCE * (total - 1) - separatorWidth * gaps) / 2;
  int index = 0, still = total;
  for (int group = 0; group < GROUPS; ++group) {
    index += spent_[group];
    still -= left_[group];
    for (int i = 0; i < left_[group]; ++i, ++index, x += pitch_ + DISTANCE)
      move(*tokens_[index], x + pitch_ / 2 + 1, index < spent ? -RECOIL : RECOIL, spent >= 0);
    if (group == GROUPS - 1) break;
    const auto& separator = separators_[group];
    separator->visible(left_[group] > 0 && still > 0);
    if (!separator->visible()) continue;
    move(*separator, x, index <= spent ? -RECOIL : RECOIL, spent >= 0);
    x += separatorWidth;
  }
}

void TokenRow::move(DisplayObject& part, double x, double away, bool animated) {
  auto& clock = *Stage::current()->clock();
  if (!animated) {
    part.x(x);
    return;
  }
  clock.tween(&part, MOVE, "easeOut")->x(part.x() + away);
  clock.tween(&part, MOVE, "easeIn")->delay(MOVE).x(x);
}

}  // namespace quorbel
