#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// The frame of the popups that sell something. Below an awning it shows a dark room instead of the usual
// light sheet, so that goods and prices stand out.
class ShopFrame : public FramedPopup {
 public:
  using FramedPopup::FramedPopup;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;

  SpritePtr room_;  // behind everything else in the frame
};

}  // namespace quorbel
