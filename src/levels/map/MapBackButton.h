#pragma once

#include "stage/Tween.h"
#include "ui/buttons/CustomButton.h"

namespace quorbel {

// Out of an open level, step by step. Its middle is its origin. show() acts only while it is hidden, hide()
// only while it can be seen.
class MapBackButton : public CustomButton {
 public:
  explicit MapBackButton(ClockPtr motion) : CustomButton("back_button"), motion_(std::move(motion)) {}
  void show();
  void hide();
  void stand(bool shown);  // at once

 protected:
  void build() override;

 private:
  void change(double to, double delay);

  ClockPtr motion_;
  TweenPtr change_;
};

}  // namespace quorbel
