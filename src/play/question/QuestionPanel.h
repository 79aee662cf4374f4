#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// The panel with the text of the question. Once an answer mode is chosen its icon hangs at the lower left
// corner.
class QuestionPanel : public Sprite {
 public:
  static constexpr double H_PADDING = 35, V_PADDING = 32;

  void type(int answerType);        // an AnswerTypeEnum; 0: no icon
  void text(const std::string& v);  // smaller when it is long; an empty one changes nothing
  void setIconScaleAndPosition(double scale, double x, double y);  // from the lower left corner
  const Image& icon() const { return *icon_; }

  double width() const override { return background().width() * scaleX(); }
  double height() const override { return background().height() * scaleY(); }
  void width(double v) override;  // changes the panel's width and fits the text anew
  void height(double v) override;

 protected:
  void build() override;
  virtual DisplayPtr makeBackground();
  virtual void layout();
  DisplayObject& background() const { return *background_; }

  ImagePtr hotspot_;

 private:
  void centreText();

  DisplayPtr background_;
  TextFieldPtr label_;
  ImagePtr icon_, sign_;
  Point iconPlace_;
};

}  // namespace quorbel
