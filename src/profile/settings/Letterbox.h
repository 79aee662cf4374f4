#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A small stage with the letterbox who looks after the messages. While there are none he says how some would
// come; the more there are, the smaller he makes himself.
class Letterbox : public Sprite {
 public:
  Letterbox(double width, double height) : width_(width), height_(height) {}
  void say(const std::string& text);  // after a jump for joy
  void speaks(bool v) { speech_->visible(v); }
  void standBelow(double messages);  // they reach down to there

 protected:
  void build() override;

 private:
  void addCurtains();
  void addFloor();
  void addBox();
  void addSpeech(double below);

  double width_, height_, tall_ = 0;  // the last one: he himself on his podium
  SpritePtr place_ = make<Sprite>();  // the podium with him, from the middle of its foot
  ImagePtr box_;
  SpritePtr speech_ = make<Sprite>();
  NineImagePtr paper_;  // as wide as the words on it
  TextFieldPtr words_;
  std::shared_ptr<PopIn> jump_ = make<PopIn>();
};

}  // namespace quorbel
