#pragma once

#include <array>

#include "ui/NamePlate.h"

namespace quorbel {

// The front of a niche in the corridor. It bears the name of the super champion who sits in the niche, and
// his hands rest on it. Its origin is below the middle of the niche, where the floor begins.
class Sill : public Sprite {
 public:
  void owner(const std::string& name, const std::string& avatarStr);  // an empty name: nobody sits there
  void held(double strength);  // 1: his hands rest on it; 0: they have sunk behind it

 protected:
  void build() override;

 private:
  std::string name_;
  std::shared_ptr<NamePlate> plate_;
  SpritePtr hands_;
  std::array<ImagePtr, 2> each_;
};

}  // namespace quorbel
