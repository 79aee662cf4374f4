#pragma once

#include <vector>

#include "achievements/AchVO.h"
#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// The picture of a badge, on a coloured disc with a ring around it. Until the badge is earned the picture is
// dark, and lamps on the ring show the progress. A plate says which step of the badge it is.
class AchIcon : public Sprite {
 public:
  void show(const AchVO& vo);
  void shine();  // light runs over the badge once

 protected:
  void build() override;

 private:
  void setTexture(const TexturePtr& texture);
  void kindle(int lamps);
  void number(int step);
  void light(std::uint32_t color, bool isOn);

  std::string shown_;  // the name of the picture, or an avatar text
  ImagePtr disc_, picture_, border_, plate_;
  TextFieldPtr step_;
  std::vector<ImagePtr> lamps_;
};

}  // namespace quorbel
