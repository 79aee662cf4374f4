#pragma once

#include "stage/Tween.h"
#include "ui/buttons/CustomButton.h"

namespace quorbel {

// The button that leads out of an open level, one step at a time. Its middle is the origin. show() does
// nothing while the button is visible, and hide() nothing while it is hidden.
class MapBackButton : public CustomButton {
 public:
  explicit MapBackButton(ClockPtr motion) : CustomButton("back_button"), motion_(std::move(motion)) {}
  void show();
  void hide();
  void stand(bool shown);  // shows or hides it without any motion

 protected:
  void build() override;

 private:
  void change(double to, double delay);

  ClockPtr motion_;
  TweenPtr change_;
};

}  // namespace quorbel
