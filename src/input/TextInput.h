#pragma once

#include "input/NativeTextHost.h"
#include "input/TextInputAutoScale.h"
#include "stage/NineImage.h"

namespace quorbel {

// The text input of all forms: a background with a text field on it. As long as the player has typed nothing,
// a paler placeholder stands there. text() returns the placeholder too, so ask isEmpty() first.
class TextInput : public NativeTextHost {
 public:
  static constexpr std::uint32_t ACTIVE_TEXT_COLOR = 0xC529FF, INACTIVE_TEXT_COLOR = 0xA6A8AB,
                                 WRONG_TEXT_COLOR = 0xFF0000;

  explicit TextInput(NineTexture background) : background_(make<NineImage>(std::move(background))) {}

  // `style` may also have leftPadding, rightPadding and initTextData: the fontSize and color of the
  // placeholder.
  void setup(const Value& style) override;
  void setActionButton(IButton* button) { field().setActionButton(button); }
  using NativeTextHost::text;
  void text(const std::string& v) override;
  void setInitText(const std::string& v) override { setInitText(v, false); }
  // Sets the placeholder and empties the field. With `setToTF` the placeholder is shown at once, otherwise
  // when the player next leaves the field empty.
  virtual void setInitText(const std::string& v, bool setToTF);
  const std::string& initText() const { return initText_; }
  bool isEmpty() const { return text().empty() || text() == initText_; }
  bool isActive() const { return field().focused(); }
  void invalidate() { layout(); }

  // Switches the input off while something covers it: its text stays, but the player can't type.
  void setInputAreaVisible(bool visible) override;
  virtual void hideKeyboard() { resetFocus(); }

  bool autoScale() const { return fitting_.enable; }  // long texts get smaller letters
  void autoScale(bool v);

  using Sprite::height;
  using Sprite::width;
  double width() const override { return background_->width() * scaleX(); }
  double height() const override { return background_->height() * scaleY(); }
  void width(double v) override;
  void height(double v) override;

 protected:
  void build() override;
  virtual void layout();
  virtual void onFocusOut();
  void update();  // gives typed text its own style again, after the placeholder's
  NineImage& background() const { return *background_; }

 private:
  void onFocusIn();
  void onTouch(const Touch& touch);

  std::shared_ptr<NineImage> background_;
  TextInputAutoScale fitting_;
  std::string initText_;
  double fontSize_ = 32;  // before a long text makes it smaller
  double leftPadding_ = 10, rightPadding_ = 10;
  bool areaVisible_ = true;
};

}  // namespace quorbel
