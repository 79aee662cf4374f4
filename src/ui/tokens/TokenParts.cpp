#include "ui/tokens/TokenParts.h"

#include <cmath>

#include "core/AnswerTypeEnum.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/tokens/GradientUtil.h"

namespace quorbel {

namespace {

constexpr double DEGREE = M_PI / 180;
constexpr int RED = 0, GREY = 1, GOLD = 2;

struct Sector {
  int kind, color, number;
  double degrees;
};
// Each covers a third of the disc and two degrees before it; neighbours overlap where a colour needs less.
constexpr Sector LOOKS[] = {{1, RED, 0, 0},    {1, RED, 1, 120},  {1, RED, 2, 240},  {2, RED, 0, 0},
                            {2, RED, 1, 62},   {2, GREY, 0, 182}, {2, GREY, 1, 240}, {3, RED, 0, 0},
                            {3, GREY, 0, 120}, {3, GOLD, 0, 240}};

struct Move {
  int kind, answerType, color, number;
  double from, to;
};
constexpr Move MOVES[] = {
    {2, AnswerTypeEnum::DUO, RED, 1, 62, 240},     {2, AnswerTypeEnum::DUO, RED, 2, 0, 120},
    {2, AnswerTypeEnum::CARRE, GREY, 1, 240, 420}, {2, AnswerTypeEnum::CARRE, GREY, 2, 182, 300},
    {3, AnswerTypeEnum::DUO, RED, 1, 0, -120},     {3, AnswerTypeEnum::DUO, RED, 2, 0, 120},
    {3, AnswerTypeEnum::CARRE, GREY, 1, 120, 0},   {3, AnswerTypeEnum::CARRE, GREY, 2, 120, 240},
    {3, AnswerTypeEnum::CASH, GOLD, 1, 240, 120},  {3, AnswerTypeEnum::CASH, GOLD, 2, 240, 360}};

}  // namespace

void TokenParts::build() {
  for (int color : {RED, GREY, GOLD}) {
    for (auto& sector : sectors_[color]) {
      sector = make<Image>(GradientUtil::getTokenPartTexture(color + 1, radius_));
      sector->pivotX(GradientUtil::MARGIN);
      sector->pivotY(GradientUtil::MARGIN + radius_);
      sector->visible(false);
      addChild(sector);
    }
  }
}

void TokenParts::type(int kind) {
  type_ = kind;
  for (auto& colour : sectors_) {
    for (auto& sector : colour) {
      if (auto* shown = Stage::current()) shown->clock()->removeTweens(sector.get());
      sector->visible(false);
    }
  }
  for (const auto& look : LOOKS) {
    if (look.kind != kind) continue;
    sectors_[look.color][look.number]->rotation(look.degrees * DEGREE);
    sectors_[look.color][look.number]->visible(true);
  }
  if (kind == EMPTY && !empty_) {
    empty_ = make<Image>(GradientUtil::getEmptyTokenTexture(radius_));
    empty_->centrePivot();
    addChild(empty_);
  }
  if (empty_) empty_->visible(kind == EMPTY);
}

void TokenParts::showAnswerAnimation(int answerType, double seconds) {
  for (const auto& move : MOVES) {
    if (move.kind != type_ || move.answerType != answerType) continue;
    const auto& sector = sectors_[move.color][move.number];
    childIndex(sector, numChildren());
    sector->visible(true);
    sector->rotation(move.from * DEGREE);
    auto turn =
        Stage::current()->clock()->tween(sector.get(), seconds, type_ == BICOLOR ? "easeOut" : "linear");
    turn->rotation(move.to * DEGREE);
  }
}

}  // namespace quorbel
