#pragma once

#include "duels/Chair.h"
#include "duels/RejoicingFigure.h"
#include "player/avatar/UserAvatarIcon.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// The champion's seat with the player or champion who holds it. Somebody of whom there is only a photo is
// shown as a disc that leans against the back of the seat; somebody without an avatar wears a mask. The size
// is the same whoever sits there, and doesn't include the podium.
class SeatedPlayer : public Sprite {
 public:
  static constexpr double CHAIR_TOP = 130, WIDTH = Chair::WIDTH, HEIGHT = CHAIR_TOP + Chair::HEIGHT;

  enum class Podium { None, Shadow, Golden, Dull };
  explicit SeatedPlayer(Podium podium = Podium::None) : podium_(podium) {}
  // Returns the scale, at most `largest`, at which it fits between a title and a podium: no hat reaches
  // behind the title, not even in a jump.
  static double sizeBetween(double title, double podium, double largest);
  double headroom() const { return y() - ABOVE * scale(); }                   // the top of the highest hat
  void show(const PlayerPtr& player, int chairState, Mood mood = Mood::Own);  // null: the seat is free
  void forget();  // frees the pictures, and ignores those that are still being drawn
  // For somebody who has just won the seat: rise() hides him, then sitDown() lets him leap into it.
  void rise();
  void sitDown(AnimationClock& clock, const DisplayObject& from);
  // Lets him jump up a little from the seat, twice. With Mood::Triumphant he also throws up his arms.
  void greet(AnimationClock& clock);
  Rectangle ownBounds() const override { return {0, 0, WIDTH, HEIGHT}; }

 protected:
  void build() override;

 private:
  static constexpr double ABOVE = 42;  // how far a high hat reaches above the top
  static constexpr double HOP = 44;    // how high he jumps in greet()
  void onTexture(const TexturePtr& texture, const std::string& avatarStr);

  Podium podium_;
  std::shared_ptr<Chair> chair_;
  SpritePtr sitter_;  // holds the following parts, of which only some are visible
  std::shared_ptr<UserAvatarIcon> disc_;
  ImagePtr figure_, mask_;  // mask_: on the face of somebody without an avatar
  std::shared_ptr<RejoicingFigure> rejoicing_;
  std::string awaited_;  // the avatar that figure_ shows, or will show when it is drawn
};

}  // namespace quorbel
