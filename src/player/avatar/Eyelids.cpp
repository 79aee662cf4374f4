/*
 * Times a champion's blinking and looks after the extra picture that it needs. Each live() call
 * adds to the time watched; after FIRST seconds the picture with shut eyes is ordered once, and
 * keep() receives it. Choosing another avatar frees that picture and starts the count again.
 */
#include "player/avatar/Eyelids.h"

#include <cmath>
#include <utility>

#include "player/avatar/Mood.h"

namespace quorbel {

namespace {
constexpr double FIRST = 1.5, EVERY = 3.7, SHUT = 0.13;  // seconds

bool canBlink(const std::string& avatarStr) {
  if (!avatarStr.starts_with("v3:")) return false;
  AvatarModel look;
  look.initFromString(avatarStr);
  // A laughing face, or one that already wears a mood, keeps its eyes as they are.
  return !look.laughs() && !look.championItemType_id.contains(MOOD_ITEM);
}
}  // namespace

void Eyelids::of(const std::string& avatarStr) {
  if (avatarStr == avatarStr_) return;
  auto& avatars = AvatarCreator::instance();
  if (!blinking_.empty()) {
    if (seated_)
      avatars.disposeChearAvatarTexture(blinking_);
    else
      avatars.disposeAvatarTexture(blinking_);
  }
  avatarStr_ = avatarStr;
  blinks_ = canBlink(avatarStr);
  blinking_.clear();
  shut_ = nullptr;
  watched_ = 0;
}

void Eyelids::keep(const TexturePtr& texture, const std::string& avatarStr) {
  // A picture ordered for an earlier avatar may arrive late; its text no longer matches and it is
  // ignored.
  if (avatarStr == blinking_) shut_ = texture;
}

bool Eyelids::live(const std::string& avatarStr, double seconds) {
  of(avatarStr);
  const TexturePtr now = after(seconds);
  return std::exchange(shown_, now) != now;
}

TexturePtr Eyelids::after(double seconds) {
  watched_ += seconds;
  if (watched_ < FIRST || !blinks_) return nullptr;
  if (blinking_.empty()) {
    blinking_ = inMood(avatarStr_, Mood::Blinking);
    const AvatarCreator::OnTexture ready{this, &Eyelids::keep};
    auto& avatars = AvatarCreator::instance();
    if (seated_)
      avatars.drawSeatedAhead(blinking_, ready);
    else
      avatars.drawIconAhead(blinking_, ready);
  }
  // The eyes are shut from 3.7 to 3.83 seconds, then from 7.4 to 7.53. Until the picture has
  // arrived `shut_` is null, and they stay open.
  return std::fmod(watched_, EVERY) < SHUT ? shut_ : nullptr;
}

}  // namespace quorbel
