#include "ui/tokens/MiniToken.h"

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double DISC = 18, SWOLLEN = 1.2;
}

void MiniToken::build() {
  const auto base = picture("minitoken_1_base");
  base->place(22 + int(0.5 * Dimension::stageScale()) - base->width(), -23);
  disc_ = make<TokenParts>(DISC);
  gloss_ = picture("minitoken_5");
  gloss_->place(-13, -18);
  gloss_->visible(false);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{base, disc_, gloss_}) addChild(part);
}

void MiniToken::type(int kind) {
  type_ = kind;
  if (auto* shown = Stage::current()) shown->clock()->removeTweens(this);
  scale(1);
  disc_->type(kind);
  gloss_->visible(kind != TokenParts::EMPTY);
}

void MiniToken::hide() { scale(0); }

void MiniToken::showAnswerAnimation(int answerType) {
  auto& clock = *Stage::current()->clock();
  clock.tween(this, ANIMATION_TIME, "easeOut")->scale(SWOLLEN * scaleX());
  clock.tween(this, ANIMATION_TIME, "easeIn")->delay(ANIMATION_TIME).scale(0);
  if (answerType <= type_) disc_->showAnswerAnimation(answerType, ANIMATION_TIME);
}

}  // namespace quorbel
