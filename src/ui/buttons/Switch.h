#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// A label with an on/off switch: green with the handle on the left, or red with the handle on the right. It
// reacts to no touch: its owner calls isActive(), and the handle slides over.
class Switch : public Sprite {
 public:
  static constexpr double TEXT_HEIGHT = 55;
  explicit Switch(std::string text = "", bool isActive = false, double switchWidth = 0)
      : switchWidth(switchWidth), active_(isActive), firstText_(std::move(text)) {}

  void text(const std::string& v) { label_->text(v); }
  bool isActive() const { return active_; }
  void isActive(bool v);
  void textHeight(double v);
  void letters(double size) { label_->fontSize(size); }
  double switchWidth;  // where the switch ends; used from the next change on

 protected:
  void build() override;

 private:
  void place();

  bool active_;
  std::string firstText_;
  ImagePtr green_, red_, handle_;
  TextFieldPtr label_;
};

}  // namespace quorbel
