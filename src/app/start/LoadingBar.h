#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// The bar over the launch picture: how far the loading is, and what the studio is busy with meanwhile. It
// never moves back. When the loading is stuck, it offers another try.
class LoadingBar : public Sprite {
 public:
  LoadingBar(double width, double height) : width_(width), height_(height) {}

  double ratio() const { return ratio_; }  // 0 to 1
  void ratio(double v);
  double trackWidth() const { return width_; }

  void offerRetry(Callback<> retry);  // called once, at the next touch anywhere
  void withdrawRetry();

 protected:
  void build() override;

 private:
  void onFrame(double seconds);
  void onTouch(const Touch& touch);
  void status(const std::string& text);

  double width_, height_, ratio_ = 0, sinceChange_ = 0, sinceStatus_ = 0;
  int statusIndex_ = 0;
  NineImagePtr bar_;
  TextFieldPtr percent_, status_;
  Callback<> retry_;
};

}  // namespace quorbel
