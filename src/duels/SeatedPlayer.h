#pragma once

#include "duels/Chair.h"
#include "duels/RejoicingFigure.h"
#include "player/avatar/UserAvatarIcon.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// The champion's seat with whoever holds it. A player who has only a photo is a disc that leans against its
// back; one without an avatar is masked. Its size is always that of the whole picture, without the podium,
// which reaches beyond it.
class SeatedPlayer : public Sprite {
 public:
  static constexpr double CHAIR_TOP = 130, WIDTH = Chair::WIDTH, HEIGHT = CHAIR_TOP + Chair::HEIGHT;

  enum class Podium { None, Shadow, Golden, Dull };
  explicit SeatedPlayer(Podium podium = Podium::None) : podium_(podium) {}
  // Its scale, at most that large, between a title and a podium: no hat hides or jumps behind the title.
  static double sizeBetween(double title, double podium, double largest);
  double headroom() const { return y() - ABOVE * scale(); }                   // where the highest hat ends
  void show(const PlayerPtr& player, int chairState, Mood mood = Mood::Own);  // nobody: the seat is free
  void forget();  // also ignores a picture that still comes
  // A player who has just won the seat: not there yet, then he leaps into it from his place.
  void rise();
  void sitDown(AnimationClock& clock, const DisplayObject& from);
  // Rises a little from the seat, twice; who triumphs throws up his arms.
  void greet(AnimationClock& clock);
  Rectangle ownBounds() const override { return {0, 0, WIDTH, HEIGHT}; }

 protected:
  void build() override;

 private:
  static constexpr double ABOVE = 42;  // a high hat, over the top
  static constexpr double HOP = 44;    // of a greeting
  void onTexture(const TexturePtr& texture, const std::string& avatarStr);

  Podium podium_;
  std::shared_ptr<Chair> chair_;
  SpritePtr sitter_;  // whichever of these shows
  std::shared_ptr<UserAvatarIcon> disc_;
  ImagePtr figure_, mask_;  // the second over the face of who has no avatar
  std::shared_ptr<RejoicingFigure> rejoicing_;
  std::string awaited_;  // the avatar of the figure
};

}  // namespace quorbel
