#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// The frame of all that is for sale: below an awning it shows a dark room instead of a sheet, so that goods
// and prices shine in it.
class ShopFrame : public FramedPopup {
 public:
  using FramedPopup::FramedPopup;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;

  SpritePtr room_;  // behind all else
};

}  // namespace quorbel
