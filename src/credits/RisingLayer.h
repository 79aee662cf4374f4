#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// A layer below the popups that can rise above them for a while and then sinks back to its place.
class RisingLayer : public Sprite {
 public:
  bool popupIsOpen() const;
  bool hasRisen() const { return next_ != nullptr; }
  void rise();
  void sink();

 private:
  DisplayPtr next_;  // while it has risen: the layer next above its place
};

}  // namespace quorbel
