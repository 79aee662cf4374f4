#pragma once

#include <algorithm>

#include "stage/TextField.h"
#include "ui/buttons/AnswerStatesEnum.h"
#include "ui/buttons/BaseButton.h"
#include "ui/motion/PassingLight.h"

namespace quorbel {

// The button for a proposed answer: a coloured box with a text that is as large as fits. Its state is its
// colour. Other views use it as a plain coloured button.
class AnswerButton : public BaseButton {
 public:
  static constexpr int TYPE_DUO = 1, TYPE_CARRE = 2;
  static constexpr double H_PADDING = 14, V_PADDING = 8;

  explicit AnswerButton(int type, int state = AnswerStatesEnum::NORMAL, bool animated = false,
                        bool showTextShadow = false);

  void type(int v);  // takes the size of a DUO or a CARRE proposal
  int state() const { return state_; }
  void state(int v);    // an AnswerStatesEnum; any other value changes nothing
  void dimmed(bool v);  // pale, as another answer was chosen
  const std::string& text() const { return text_; }
  void text(const std::string& v);
  double fontSize() const { return label_->fontSize(); }
  void fontSize(double v);                                // the size with which the next fitting begins
  double usedSize() const { return label_->usedSize(); }  // the size at which the text fits
  virtual void shrinkTo(double size);                     // at most this size, until the text is fitted anew
  // Gives several answers letters of the same size, so that none looks more important than the others, or
  // more right.
  static void inOneSize(const auto& buttons) {
    double size = buttons.front()->usedSize();
    for (const auto& button : buttons) size = std::min(size, button->usedSize());
    for (const auto& button : buttons) button->shrinkTo(size);
  }
  int lines() const { return label_->numLines(); }

  double width() const override { return box_->width() * scaleX(); }
  double height() const override { return box_->height() * scaleY(); }
  void width(double v) override;  // resizes the box and fits the text anew
  void height(double v) override;

 protected:
  void build() override;
  virtual void layout();
  TextField& label() { return *label_; }
  double above_ = 0;  // kept free above the text

 private:
  void fit();
  void fit(const std::string& text);

  int type_, state_;
  bool shadow_;
  double startSize_;
  std::string text_;
  NineImagePtr box_;
  TextFieldPtr label_;
  ImagePtr hotspot_;
  std::shared_ptr<PassingLight> light_;
};

}  // namespace quorbel
