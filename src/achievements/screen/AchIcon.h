#pragma once

#include <vector>

#include "achievements/AchVO.h"
#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// A badge: its picture on a coloured disc with a ring around. Until it is obtained it lies at dusk, and lamps
// go on around the ring on the way there. A plate tells which step of a badge it is.
class AchIcon : public Sprite {
 public:
  void show(const AchVO& vo);
  void shine();  // a light runs over it, once

 protected:
  void build() override;

 private:
  void setTexture(const TexturePtr& texture);
  void kindle(int lamps);
  void number(int step);
  void light(std::uint32_t color, bool isOn);

  std::string shown_;  // the picture's name or avatar text
  ImagePtr disc_, picture_, border_, plate_;
  TextFieldPtr step_;
  std::vector<ImagePtr> lamps_;
};

}  // namespace quorbel
