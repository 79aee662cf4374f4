#pragma once

#include "stage/TextField.h"
#include "ui/buttons/SwitchButton.h"

namespace quorbel {

// A switch with its label on the right; a touch on the label counts too. Raises "change", and "click"
// when it was the player who changed it.
class CheckBoxButton : public Sprite {
 public:
  static constexpr double GAP = 10;
  explicit CheckBoxButton(std::string label, double fontSize = 20);

  bool selected() const { return _switch->state() == SwitchButton::ACTIVE; }
  void selected(bool v) { _switch->state(v ? SwitchButton::ACTIVE : SwitchButton::INACTIVE); }
  double width() const override { return _txtLabel->x() + _txtLabel->width(); }
  void width(double v) override;  // the label gets what the switch leaves of it
  Rectangle ownBounds() const override;

 protected:
  void build() override;
  virtual void layout();

  std::shared_ptr<SwitchButton> _switch;
  TextFieldPtr _txtLabel;
};

}  // namespace quorbel
