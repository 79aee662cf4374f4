#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// Hides the tray for tokens that hangs from the header. It is a picture of the header without the tray, in
// front of the real one: the empty tray slides up behind it.
class TrayLid : public Image {
 public:
  explicit TrayLid(ImagePtr header) : header_(std::move(header)) {}

  void open();
  void close(double delay = 0);  // seconds; 0: it is closed at once

 private:
  void show(double way);  // 0: open, 1: closed

  ImagePtr header_;
};

}  // namespace quorbel
