#pragma once

#include <string>

#include "player/avatar/AvatarCreator.h"

namespace quorbel {

// Tells when a drawn champion blinks, and has the picture for it: his own, with shut eyes. It is drawn on
// another thread once he has been looked at for a while.
class Eyelids : public Object {
 public:
  explicit Eyelids(bool seated) : seated_(seated) {}
  ~Eyelids() override { of(""); }

  void of(const std::string& avatarStr);  // empty: nobody, and his picture is freed
  // He was looked at for so long. True: his face changes now, to over() his own picture.
  bool live(const std::string& avatarStr, double seconds);
  const TexturePtr& over(const TexturePtr& open) const { return shown_ ? shown_ : open; }

 private:
  TexturePtr after(double seconds);  // the picture for now; none: his eyes are open
  void keep(const TexturePtr& texture, const std::string& avatarStr);

  const bool seated_;
  std::string avatarStr_, blinking_;  // the second once it was asked for
  bool blinks_ = false;
  double watched_ = 0;       // seconds
  TexturePtr shut_, shown_;  // the second while he blinks
};

}  // namespace quorbel
