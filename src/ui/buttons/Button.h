#pragma once

#include "device/Value.h"
#include "stage/NineImage.h"
#include "stage/TextField.h"
#include "ui/buttons/BaseButton.h"
#include "ui/buttons/IButton.h"

namespace quorbel {

// The nine-slice button with a label. It darkens under the finger instead of squashing. Its background is as
// large as the label until a width or height is set.
class Button : public BaseButton, public IButton {
 public:
  static constexpr std::uint32_t UP_COLOR = 0xFFFFFF, DOWN_COLOR = 0xCCCCCC, DIM_COLOR = 0xB4A8C8;
  static constexpr double HORIZONTAL_PADDING = 0, VERTICAL_PADDING = 0;

  explicit Button(std::string text = "", std::string scale9TextureName = "");

  void text(std::string v);
  const std::string& text() const { return _text; }
  double fontSize() const;
  void fontSize(double v);
  void labelSetup(const Value& settings);  // any property of the label by name; unknown ones are skipped
  // Gives the button another picture and its label another colour, at the same size.
  void look(const std::string& scale9TextureName, std::uint32_t labelColor);
  std::uint32_t color() const;
  void color(std::uint32_t v);
  double width() const override;
  double height() const override;
  void width(double v) override;
  void height(double v) override;

  using BaseButton::enabled;
  void enabled(bool v) override;
  void dimmed(bool v);  // pale, as there is no reason yet to press it; it still works
  void setStateToDown() override;
  void setStateToUp() override;
  int state() const override;
  void dipatchTapEvent() override;
  std::optional<Rectangle> getViewPort(const DisplayObject* space) const override;

 protected:
  void sink(double depth);
  void build() override;
  virtual void init();  // makes background and label
  virtual void updateTextPosition();
  void centreLabel();  // on the background as it is drawn
  void button_touchHandler(const Touch& touch) override;

  std::shared_ptr<NineImage> _buttonMC;
  TextFieldPtr _textField;
  std::string _scale9TextureName, _text;
  std::uint32_t restColor_ = UP_COLOR;
  bool _autoWidth = true, _autoHeight = true;
};

}  // namespace quorbel
