#include "duels/SeatedPlayer.h"

#include <algorithm>
#include <cmath>

#include "duels/podium.h"
#include "player/avatar/AvatarCreator.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double FIGURE_SCALE = Chair::FIGURE_SCALE, FIGURE_LEFT = Chair::FIGURE.x,
                 FIGURE_TOP = SeatedPlayer::CHAIR_TOP + Chair::FIGURE.y;
constexpr double DISC_SCALE = 1.15, DISC_MIDDLE = 335;
constexpr Point LAP{SeatedPlayer::WIDTH / 2, 430};
// The head of the figure in "blank_chair"; below the chin a mask's picture isn't needed.
constexpr double MASK_SCALE = 1.113 * FIGURE_SCALE, MASK_LEFT = FIGURE_LEFT - 27.9 * FIGURE_SCALE,
                 MASK_TOP = FIGURE_TOP + 24.7 * FIGURE_SCALE, CHIN = 0.757;
constexpr double PODIUM = 1.36, FEET = SeatedPlayer::HEIGHT - 26;

// All but those of whom there is only a photo.
bool hasBody(const PlayerInfo& player) {
  const std::string avatar = player.avatarStr();
  return player.type() == AvatarBorderEnum::CHAMPION || player.type() == AvatarBorderEnum::SUPER_CHAMPION ||
         avatar.empty() || avatar == BasePlayerInfo::EMPTY || AvatarModel::isDrawn(avatar);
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
  rejoicing_ = make<RejoicingFigure>(figure_);
  rejoicing_->scale(FIGURE_SCALE);
  rejoicing_->place(FIGURE_LEFT, FIGURE_TOP);
  disc_ = make<UserAvatarIcon>();
  disc_->scale(DISC_SCALE);
  disc_->place(WIDTH / 2, DISC_MIDDLE);
  if (podium_ >= Podium::Golden) addChild(podiumBelow({WIDTH / 2, FEET}, PODIUM, podium_ == Podium::Golden));
  sitter_ = make<Sprite>();
  sitter_->addChildren(figure_, rejoicing_, mask_, disc_);
  sitter_->pivotX(LAP.x);
  sitter_->pivotY(LAP.y);
  sitter_->place(LAP.x, LAP.y);
  addChildren(chair_, sitter_);
  touchable(false);
}

double SeatedPlayer::sizeBetween(double title, double podium, double largest) {
  return std::min(largest, (podium - title) / (HEIGHT + ABOVE + HOP));
}

void SeatedPlayer::show(const PlayerPtr& player, int chairState, Mood mood) {
  chair_->state(chairState);
  const bool sits = player && hasBody(*player);
  const std::string avatar = sits ? player->avatarStr() : "";
  const bool isMasked = sits && (avatar.empty() || avatar == BasePlayerInfo::EMPTY);
  rejoicing_->dress(mood != Mood::Triumphant ? "" : isMasked ? BasePlayerInfo::EMPTY : inMood(avatar, mood));
  figure_->visible(sits && !rejoicing_->visible());
  disc_->visible(player && !sits);
  mask_->visible(false);
  if (!sits) {
    disc_->playerInfo(player);
    return disc_->mood(mood);
  }
  if (mood != Mood::Own && isMasked) {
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
  rejoicing_->dress("");
  mask_->texture(nullptr);
  disc_->reset();
}

void SeatedPlayer::rise() { sitter_->alpha(0); }

void SeatedPlayer::sitDown(AnimationClock& clock, const DisplayObject& from) {
  constexpr double SECONDS = 0.5, SMALL = 0.3;
  const Point start = from.bounds(this).centre();
  sitter_->alpha(1);
  sitter_->place(start.x, start.y);
  sitter_->scale(SMALL);
  clock.tween(sitter_.get(), SECONDS, "easeOut")->moveTo(LAP.x, LAP.y);
  clock.tween(sitter_.get(), SECONDS, "easeOutBack")->scale(1);
}

void SeatedPlayer::greet(AnimationClock& clock) {
  constexpr double SECONDS = 0.9;
  clock.tween(sitter_.get(), SECONDS)->value(0, 1, [sitter = sitter_.get()](double way) {
    sitter->y(LAP.y - HOP * (1 - way / 2) * std::abs(std::sin(2 * M_PI * way)));
  });
  rejoicing_->rejoice();
}

void SeatedPlayer::onTexture(const TexturePtr& texture, const std::string& avatarStr) {
  if (avatarStr != awaited_) return;
  figure_->texture(texture);
  figure_->sizeToTexture();
}

}  // namespace quorbel
