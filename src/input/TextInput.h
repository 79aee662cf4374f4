#pragma once

#include "input/NativeTextHost.h"
#include "input/TextInputAutoScale.h"
#include "stage/NineImage.h"

namespace quorbel {

// The themed text input: a background, a field in its middle and a paler text that stands there as long as
// the player has written nothing. That text is read as `text` too: ask isEmpty() first.
class TextInput : public NativeTextHost {
 public:
  static constexpr std::uint32_t ACTIVE_TEXT_COLOR = 0xC529FF, INACTIVE_TEXT_COLOR = 0xA6A8AB,
                                 WRONG_TEXT_COLOR = 0xFF0000;

  explicit TextInput(NineTexture background) : background_(make<NineImage>(std::move(background))) {}

  // Also leftPadding, rightPadding, and initTextData: fontSize and color of the text in place of an answer.
  void setup(const Value& style) override;
  void setActionButton(IButton* button) { field().setActionButton(button); }
  using NativeTextHost::text;
  void text(const std::string& v) override;
  void setInitText(const std::string& v) override { setInitText(v, false); }  // from the next leaving on
  virtual void setInitText(const std::string& v, bool setToTF);               // true: at once
  const std::string& initText() const { return initText_; }
  bool isEmpty() const { return text().empty() || text() == initText_; }
  bool isActive() const { return field().focused(); }
  void invalidate() { layout(); }

  // Off while something covers the input: its text stays, but nothing can be typed.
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
  void update();  // what is typed looks as the style says
  NineImage& background() const { return *background_; }

 private:
  void onFocusIn();
  void onTouch(const Touch& touch);

  std::shared_ptr<NineImage> background_;
  TextInputAutoScale fitting_;
  std::string initText_;
  double fontSize_ = 32;  // before fitting
  double leftPadding_ = 10, rightPadding_ = 10;
  bool areaVisible_ = true;
};

}  // namespace quorbel
