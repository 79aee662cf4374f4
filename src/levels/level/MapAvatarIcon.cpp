#include "levels/level/MapAvatarIcon.h"

#include <algorithm>
#include <cmath>

#include "levels/Aura.h"
#include "levels/Playable.h"
#include "player/PlayerInfo.h"
#include "player/avatar/AvatarCreator.h"
#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double FIRST_SHINE = 2, SHINE = 0.9, LOCK_SCALE = 0.8, SHUT = 0.1;
constexpr double DUSK = 0.2, DUSK_SCALE = 0.96;  // over a locked face, so that it isn't plain grey
constexpr std::uint32_t DUSK_COLOR = 0x8548FF;
// Behind it: everybody waits in a light of his own.
constexpr std::uint32_t LIGHTS[] = {0x9A92C0, 0x8BAECD, 0xCC9BB7, 0x8EBDB5, 0xD5B997, 0xA0A0CE};
constexpr double LIGHT_SCALE = 2;  // so soft that a small picture will do
constexpr Point SEAL{-92, 89};     // the tick of a beaten one's ring
constexpr double SEAL_SCALE = 0.48, SEAL_FROM = 2.4, SEAL_FALLS = 0.22, STARS = 1.3;

}  // namespace

void MapAvatarIcon::build() {
  BaseButton::build();
  light_ = make<Aura>("opponent_light");
  light_->scale(LIGHT_SCALE);
  face_ = make<BaseAvatarIcon>();
  face_->type(isSuper_ ? AvatarBorderEnum::SUPER_CHAMPION : AvatarBorderEnum::CHAMPION);
  dusk_ = picture("avatar_background", DUSK_SCALE);
  dusk_->centrePivot();
  dusk_->place(1, -4);
  dusk_->color(DUSK_COLOR);
  dusk_->alpha(DUSK);
  dusk_->visible(false);
  lock_ = picture("locked", LOCK_SCALE);
  lock_->centrePivot();
  lock_->place(-4, -5);
  lock_->visible(false);
  addChildren(light_, face_, dusk_, lock_);
  showLight();
  blink_ = make<BlinkAnimation>("avatar_background", face_->getBackgraundBounds(&content()));
  blink_->init(this, SHINE);
  eyelids_ = make<Eyelids>(false);
  addFrameListener({this, &MapAvatarIcon::live});
}

void MapAvatarIcon::index(int v) {
  index_ = v;
  face_->lockedColor(LIGHTS[std::size_t(v) % std::size(LIGHTS)]);
}

void MapAvatarIcon::status(int v) {
  status_ = v;
  if (v == Playable::NOW)
    blink_->startWithDelay(FIRST_SHINE);
  else
    blink_->stop();
  showLight();
}

// On whoever can be challenged next; for the super champion his six have to be beaten.
void MapAvatarIcon::showLight() {
  shines_ = isSuper_ ? status_ == Playable::NOW : !completed_ && !isLocked_;
  if (!stage()) fadeLight(1);
}

// By a part of its strength. It goes out before it comes back in the other colour.
void MapAvatarIcon::fadeLight(double step) {
  constexpr double FAINT = 0.3;
  constexpr std::uint32_t PINK = 0xFF88FF;  // on the purple stage, where gold would become white
  const bool isFaint = isChosen_ && status_ != Playable::NOW;
  if (isFaint != isPink_ && (light_->alpha() == 0 || !stage())) {
    isPink_ = isFaint;
    light_->color(isPink_ ? PINK : 0xFFFFFF);
    light_->filter(isPink_ ? Filter::light() : Filter());
  }
  const double goal = !shines_ || isFaint != isPink_ ? 0 : isFaint ? FAINT : 1;
  light_->alpha(std::clamp(goal, light_->alpha() - step, light_->alpha() + step));
}

void MapAvatarIcon::chosen(bool v) {
  isChosen_ = v;
  showLight();
}

// He blinks, and when his duel can begin the light behind him calls for it. Both only while somebody looks.
void MapAvatarIcon::live(double seconds) {
  constexpr int STEPS = 30;  // a second
  constexpr double BEAT = 1.1, GROWS = 0.16, FADES = 0.25;
  fadeLight(seconds / FADES);
  const bool isSeen = (isSuper_ || shines_) && visible() && awake();
  if (!isSeen && glows_ == 0) return;
  glows_ = isSeen ? glows_ + seconds : 0;
  if (eyelids_->live(isSeen ? avatarStr_ : "", seconds)) face_->setTexture(eyelids_->over(texture_));
  if (isSeen && (status_ != Playable::NOW || !stirs(STEPS))) return;
  light_->scale(LIGHT_SCALE * (1 + GROWS * (1 - std::cos(2 * M_PI * glows_ / BEAT)) / 2));
}

void MapAvatarIcon::completed(bool v) {
  completed_ = v;
  face_->type(v          ? AvatarBorderEnum::BEATEN_CHAMPION
              : isSuper_ ? AvatarBorderEnum::SUPER_CHAMPION
                         : AvatarBorderEnum::CHAMPION);
  status(Playable::DONE);
}

void MapAvatarIcon::isLocked(bool v) {
  isLocked_ = v;
  dusk_->visible(v);
  lock_->visible(v);
  face_->isLocked(v);
  status(Playable::NOT_YET);
}

void MapAvatarIcon::setTexture(const TexturePtr& texture, const std::string& avatarStr) {
  avatarStr_ = avatarStr;
  updateTexture(texture, avatarStr);
}

void MapAvatarIcon::updateTexture(const TexturePtr& texture, const std::string& avatarStr) {
  if (avatarStr != avatarStr_) return;
  texture_ = texture;
  face_->setTexture(texture);
}

void MapAvatarIcon::changeFace(const std::string& avatarStr) {
  if (avatarStr == avatarStr_) return;
  avatarStr_ = avatarStr;
  AvatarCreator::instance().drawIconAhead(avatarStr, {this, &MapAvatarIcon::updateTexture});
}

void MapAvatarIcon::removedFromStageHandler() {
  BaseButton::removedFromStageHandler();
  blink_->stop();
}

void MapAvatarIcon::land() {
  face_->type(AvatarBorderEnum::CHAMPION);  // until the seal is there
  const auto seal = picture("icon_tick");
  seal->centrePivot();
  seal->place(SEAL.x, SEAL.y);
  seal->scale(SEAL_FROM);
  seal->alpha(0);
  addChild(seal);
  auto falls = Stage::current()->clock()->tween(seal.get(), SEAL_FALLS, "easeIn");
  falls->scale(SEAL_SCALE).alpha(1);
  const auto onSealed = [this, seal = seal.get()] {
    seal->removeFromParent(true);
    completed(completed_);
    celebrate(*this, STARS);
  };
  falls->onComplete = {this, onSealed};
}

void MapAvatarIcon::open(AnimationClock& clock, Callback<> done) {
  auto shut = clock.tween(this, 0.2);
  auto spring = clock.tween(this, 0.8, "easeOutBack");
  shut->scale(SHUT);
  shut->onComplete = {this, [this] { isLocked(false); }};
  spring->scale(scale()).delay(0.2);
  spring->onComplete = std::move(done);
}

}  // namespace quorbel
