#pragma once

#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// One of the three ways to answer: DUO, CARRE or CASH.
class AnswerTypeButton : public BaseButton {
 public:
  explicit AnswerTypeButton(int type) : type_(type) {}

  void type(int v);  // an AnswerTypeEnum
  using BaseButton::enabled;
  void enabled(bool v) override;

 protected:
  void build() override;

 private:
  void paint();

  int type_;
  ImagePtr icon_, sign_;
  TextFieldPtr label_;
};

}  // namespace quorbel
