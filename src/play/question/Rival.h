#pragma once

#include <initializer_list>

#include "duels/Chair.h"
#include "player/avatar/Eyelids.h"
#include "player/avatar/Mood.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// The figure in the chair that the player wants to win: the opponent in a duel, the champion in a question
// game. While the player defends, and sets the score that others have to beat, he sits there himself. The
// figure blinks, rocks in the last seconds and reacts to every answer. Place and scale are those of a Chair:
// the footer's, or one that the rival brings along.
class Rival : public Sprite {
 public:
  static constexpr double HEAD = -165;  // the top of his head, measured from the top of the chair
  struct Seat {
    double x, y, scale;
  };

  void sit(const Seat& seat);  // glides to this seat if the rival can be seen already
  void bringChair(bool v);     // shows or hides the rival's own chair
  // Says who will sit there; an empty text: nobody. A player with a photo can't sit, so nobody comes for him.
  // One who has no avatar yet is masked.
  void expect(const std::string& avatarStr, bool isThePlayer = false);
  void arrive();  // shows him at once, if he is drawn already
  void come();    // lets him rise, unless he is there already
  void rock();
  void react(bool isRight);  // reacts to an answer until calm()
  void calm();

 protected:
  void build() override;

 private:
  void live(double seconds);
  void wear(Mood mood);
  void keep(const TexturePtr& texture, const std::string& avatarStr);
  struct Bout {
    double times, high, lean;
  };
  void swing(std::initializer_list<Bout> bouts);

  std::string avatarStr_, worn_;  // his usual avatar, and the one in his present mood
  TexturePtr own_;
  bool called_ = false, isThePlayer_ = false;
  SpritePtr chair_;
  ImagePtr figure_;
  TweenPtr glide_;
  std::shared_ptr<Eyelids> eyelids_;
};

}  // namespace quorbel
