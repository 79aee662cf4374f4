#pragma once

#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The button of an answer mode: DUO, CARRE or CASH. A padlock hangs on it when none of the player's tokens
// allows this mode; it can be tapped all the same.
class AnswerTypeButton : public BaseButton {
 public:
  explicit AnswerTypeButton(int type) : type_(type) {}

  void type(int v);  // an AnswerTypeEnum
  using BaseButton::enabled;
  void enabled(bool v) override;
  void locked(bool v) { lock_->visible(v); }
  void bare(double way);  // 0: the whole button; 1: only the icon, as it hangs at the question's panel

 protected:
  void build() override;

 private:
  void paint();

  int type_;
  ImagePtr icon_, sign_, lock_;
  TextFieldPtr label_;
};

}  // namespace quorbel
