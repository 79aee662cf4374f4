#pragma once

#include "achievements/AchVO.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A badge: its picture on a coloured disc with a ring around. Until it is obtained all of it is violet.
class AchIcon : public Sprite {
 public:
  void show(const AchVO& vo);

 protected:
  void build() override;

 private:
  void setTexture(const TexturePtr& texture);
  void light(std::uint32_t color, bool isOn);

  std::string shown_;  // the picture's name or avatar text
  ImagePtr disc_, picture_, border_;
};

}  // namespace quorbel
