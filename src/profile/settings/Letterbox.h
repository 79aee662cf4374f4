#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A small stage behind the list of news, with a letterbox that can speak. While there is no news it says how
// some would come. The more news there is, the smaller the letterbox gets.
class Letterbox : public Sprite {
 public:
  Letterbox(double width, double height) : width_(width), height_(height) {}
  void say(const std::string& text);  // the letterbox jumps for joy, then its speech bubble shows the text
  void speaks(bool v) { speech_->visible(v); }
  void standBelow(double messages);  // shrinks the letterbox to fit below the news, which ends at this height

 protected:
  void build() override;

 private:
  void addCurtains();
  void addFloor();
  void addBox();
  void addSpeech(double below);

  double width_, height_, tall_ = 0;  // tall_: from the podium's foot to the top of the letterbox
  SpritePtr place_ = make<Sprite>();  // holds podium and letterbox; its origin is the middle of the foot
  ImagePtr box_;
  SpritePtr speech_ = make<Sprite>();
  NineImagePtr paper_;  // the speech bubble, as wide as its words
  TextFieldPtr words_;
  std::shared_ptr<PopIn> jump_ = make<PopIn>();
};

}  // namespace quorbel
