#include "duels/SeatedPlayer.h"

#include <algorithm>
#include <cmath>

#include "duels/podium.h"
#include "player/avatar/AvatarCreator.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double FIGURE_SCALE = 1.3, FIGURE_LEFT = 222, FIGURE_TOP = -60, DISC_SCALE = 1.15,
                 DISC_MIDDLE = 335, FALL = 300, FALLING = 0.5;
// The head of the figure in "blank_chair"; below the chin a mask's picture isn't needed.
constexpr double MASK_SCALE = 1.113 * FIGURE_SCALE, MASK_LEFT = FIGURE_LEFT - 27.9 * FIGURE_SCALE,
                 MASK_TOP = FIGURE_TOP + 24.7 * FIGURE_SCALE, CHIN = 0.757;
constexpr double PODIUM = 1.36, FEET = SeatedPlayer::HEIGHT - 26;

// All but those of whom there is only a photo.
bool hasBody(const PlayerInfo& player) {
  const std::string avatar = player.avatarStr();
  return player.type() == AvatarBorderEnum::CHAMPION || player.type() == AvatarBorderEnum::SUPER_CHAMPION ||
         avatar.empty() || avatar == PlayerInfo::EMPTY || AvatarModel::isDrawn(avatar);
}

}  // namespace

void SeatedPlayer::build() {
  chair_ = make<Chair>(podium_ == Podium::Shadow);
  chair_->y(CHAIR_TOP);
  figure_ = make<Image>();
  figure_->scale(FIGURE_SCALE);
  figure_->place(FIGURE_LEFT, FIGURE_TOP);
  mask_ = make<Image>();
  mask_->scale(MASK_SCALE);
  mask_->place(MASK_LEFT, MASK_TOP);
  disc_ = make<UserAvatarIcon>();
  disc_->scale(DISC_SCALE);
  disc_->place(WIDTH / 2, DISC_MIDDLE);
  if (podium_ >= Podium::Golden) addChild(podiumBelow({WIDTH / 2, FEET}, PODIUM, podium_ == Podium::Golden));
  addChildren(chair_, figure_, mask_, disc_);
  touchable(false);
}

double SeatedPlayer::sizeBetween(double title, double podium, double largest) {
  return std::min(largest, (podium - title) / (HEIGHT + ABOVE + HOP));
}

void SeatedPlayer::show(const PlayerPtr& player, int chairState, Mood mood) {
  chair_->state(chairState);
  const bool sits = player && hasBody(*player);
  figure_->visible(sits);
  disc_->visible(player && !sits);
  mask_->visible(false);
  if (!sits) {
    disc_->playerInfo(player);
    return disc_->mood(mood);
  }
  const std::string avatar = player->avatarStr();
  if (mood != Mood::Own && (avatar.empty() || avatar == PlayerInfo::EMPTY)) {
    mask_->texture(textureNamed(maskedFace(mood)));
    mask_->sizeToTexture();
    mask_->window({0, 0, 1, CHIN});
    mask_->box(mask_->ownBounds().width, CHIN * mask_->ownBounds().height);
    mask_->visible(true);
  }
  awaited_ = inMood(avatar, mood);
  onTexture(AvatarCreator::instance().getChearAvatarTexture(awaited_, {this, &SeatedPlayer::onTexture}),
            awaited_);
}

void SeatedPlayer::forget() {
  awaited_.clear();
  mask_->texture(nullptr);
  disc_->reset();
}

std::array<SeatedPlayer::Place, 3> SeatedPlayer::places() const {
  return {{{figure_, FIGURE_TOP}, {mask_, MASK_TOP}, {disc_, DISC_MIDDLE}}};
}

void SeatedPlayer::rise() {
  for (const auto& place : places()) place.who->alpha(0);
}

void SeatedPlayer::sitDown(AnimationClock& clock) {
  for (const auto& [who, rest] : places()) {
    who->alpha(1);
    who->y(rest - FALL);
    auto fall = make<Tween>(who.get(), FALLING, "easeOutBack");
    fall->y(rest);
    clock.add(fall);
  }
}

void SeatedPlayer::greet(AnimationClock& clock) {
  constexpr double SECONDS = 0.9;
  for (const auto& [who, rest] : places()) {
    auto nod = make<Tween>(who.get(), SECONDS);
    nod->value([] { return 0.0; },
               [who = who.get(), rest = rest](double way) {
                 who->y(rest - HOP * (1 - way / 2) * std::abs(std::sin(2 * M_PI * way)));
               },
               1);
    clock.add(nod);
  }
}

void SeatedPlayer::onTexture(const TexturePtr& texture, const std::string& avatarStr) {
  if (avatarStr != awaited_) return;
  figure_->texture(texture);
  figure_->sizeToTexture();
}

}  // namespace quorbel
