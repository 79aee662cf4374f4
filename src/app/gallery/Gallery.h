#pragma once

#include "app/gallery/GalleryPage.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// Shows every control, popup and animation in its states, page by page, so that one can judge how they look.
class Gallery : public Sprite {
 public:
  static void open();  // loads all pictures, then shows itself on the stage

 protected:
  void build() override;

 private:
  void show(int page);

  int page_ = 0;
  NineImagePtr paper_;
  TextFieldPtr title_, number_;
  std::shared_ptr<GalleryPage> shown_;
};

}  // namespace quorbel
