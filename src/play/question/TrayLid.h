#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// The header without its tray, in front of the one that has it. The tray slides up behind it once nothing
// stands there any more.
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
