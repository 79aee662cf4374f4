#pragma once

#include "device/Sounds.h"
#include "stage/Image.h"
#include "stage/ListView.h"
#include "stage/NineImage.h"
#include "stage/Sprite.h"
#include "stage/TextField.h"

namespace quorbel {

// Everything the display framework can do, on one page: a dragged, breathing nine-slice picture, clipped and
// grey ones, a text sheet, a list, a burst of stars, a loop and effects.
class DemoScene : public Sprite {
 protected:
  void build() override;

 private:
  void addPictures();
  void addTexts();
  void addList();
  void onDrag(const Touch& touch);
  void breathe();
  void burst();

  std::shared_ptr<NineImage> panel_;
  std::shared_ptr<TextField> title_;
  SoundGroup loop_, fx_;
  bool large_ = false;
};

}  // namespace quorbel
