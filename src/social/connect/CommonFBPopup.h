#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Base of the popups about the social network: its sign in a blue showcase, one text and one button.
class CommonFBPopup : public FramedPopup {
 public:
  static constexpr TextStyle BLUE{styles::TEXT.font, 28, BasicConstants::COLOR_DARKBLUE};
  CommonFBPopup(std::string frame, std::string title, std::string cross)
      : FramedPopup(std::move(title), BasicConstants::POPUP_MEDIUM_SIZE, std::move(frame), std::move(cross)) {
  }
  void text(const std::string& v) {
    text_->text(v);
    arrange();
  }

 protected:
  void fill(Column& content) override {
    show(content, friends(), 200, "rect_blue_medium")->stand();
    content.spring();
    text_ = say(content, BLUE);
    content.spring();
    button_ = stand(content, mainButton("conn", 360, {this, [this] { onButtonClick(); }}));
  }
  virtual DisplayPtr friends() const { return picture("icon_fb_large", 0.9); }
  virtual void onButtonClick() {}

  std::shared_ptr<Message> text_;
  std::shared_ptr<Button> button_;
};

}  // namespace quorbel
