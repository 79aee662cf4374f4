#pragma once

#include <vector>

#include "achievements/AchVO.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A badge: its picture on a coloured disc with a ring around, on which stars count its steps. Until it is
// obtained all of it is violet.
class AchIcon : public Sprite {
 public:
  void show(const AchVO& vo);
  void shine();  // a light runs over it, once

 protected:
  void build() override;

 private:
  void setTexture(const TexturePtr& texture);
  void count(int step);
  void light(std::uint32_t color, bool isOn);

  std::string shown_;  // the picture's name or avatar text
  ImagePtr disc_, picture_, border_;
  std::vector<ImagePtr> stars_;
};

}  // namespace quorbel
