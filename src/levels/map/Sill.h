#pragma once

#include <array>

#include "ui/NamePlate.h"

namespace quorbel {

// The front of a niche in the corridor: it bears the name of whoever sits there, and his hands rest on it.
// Its origin is the floor's edge below the middle of the niche.
class Sill : public Sprite {
 public:
  void owner(const std::string& name, const std::string& avatarStr);  // without a name nobody
  void held(double strength);                                         // 0: his hands have sunk behind it

 protected:
  void build() override;

 private:
  std::string name_;
  std::shared_ptr<NamePlate> plate_;
  SpritePtr hands_;
  std::array<ImagePtr, 2> each_;
};

}  // namespace quorbel
