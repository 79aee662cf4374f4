#pragma once

#include <array>

#include "achievements/Achievement.h"
#include "core/AnswerTypeEnum.h"

namespace quorbel {

// Earned by a duel won without DUO and CARRÉ.
class Meticulous : public Achievement {
 public:
  using Achievement::Achievement;
  void operation(const std::string& name, const Value& argument) override;
  bool check() override;

 protected:
  bool isReached(std::size_t) const override {
    return isWon_ && !uses(AnswerTypeEnum::DUO) && !uses(AnswerTypeEnum::CARRE);
  }
  bool uses(int mode) const { return answers_[std::size_t(mode)] > 0; }
  bool isWon_ = false;

 private:
  std::array<int, 4> answers_{};  // how many questions were answered in each AnswerTypeEnum
};

// Earned by a duel won without CASH.
class Bursar : public Meticulous {
 public:
  using Meticulous::Meticulous;

 protected:
  bool isReached(std::size_t) const override { return isWon_ && !uses(AnswerTypeEnum::CASH); }
};

}  // namespace quorbel
