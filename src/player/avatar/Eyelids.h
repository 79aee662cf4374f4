#pragma once

#include <string>

#include "player/avatar/AvatarCreator.h"

namespace quorbel {

// Lets a champion blink: tells when, and holds a second picture of him with shut eyes. It is drawn on another
// thread after the player has looked at the champion for a while. Only drawn avatars blink.
class Eyelids : public Object {
 public:
  explicit Eyelids(bool seated) : seated_(seated) {}
  ~Eyelids() override { of(""); }

  // Chooses who blinks. With an empty text it is nobody, and the picture with shut eyes is freed.
  void of(const std::string& avatarStr);
  // Counts the seconds for which the player has looked at the champion. Returns true when his eyes have just
  // shut or opened: then over() tells which picture to show.
  bool live(const std::string& avatarStr, double seconds);
  // Returns the picture to show: `open`, the usual one, or the one with shut eyes.
  const TexturePtr& over(const TexturePtr& open) const { return shown_ ? shown_ : open; }

 private:
  // Returns the picture with shut eyes, or null while the eyes are open.
  TexturePtr after(double seconds);
  void keep(const TexturePtr& texture, const std::string& avatarStr);

  const bool seated_;
  // `blinking_` is the avatar text with shut eyes, once its picture was asked for.
  std::string avatarStr_, blinking_;
  bool blinks_ = false;
  double watched_ = 0;  // seconds
  // The picture with shut eyes, which is also `shown_` while they are shut.
  TexturePtr shut_, shown_;
};

}  // namespace quorbel
