#pragma once

#include <initializer_list>

#include "duels/Chair.h"
#include "player/avatar/Eyelids.h"
#include "player/avatar/Mood.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// The opponent, seated in the chair that the player wants to win; while the player sets the score that others
// have to beat, it is he who sits there. He blinks, rocks in the last seconds and reacts to every answer.
// Place and scale are those of a Chair: the one that stands there, or his own.
class Rival : public Sprite {
 public:
  static constexpr double HEAD = -165;  // its top, above the chair's
  struct Seat {
    double x, y, scale;
  };

  void sit(const Seat& seat);  // glides there once he has come
  void bringChair(bool v);     // on the way from one seat to the next it fades
  // Who has a photo can't sit, who has no avatar yet is masked; an empty text: nobody.
  void expect(const std::string& avatarStr, bool isThePlayer = false);
  void arrive();  // with the screen, if he is drawn already
  void come();    // rises, if he isn't there yet
  void rock();
  void react(bool isRight);  // until he is calm again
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

  std::string avatarStr_, worn_;  // his own face, and the one of the moment
  TexturePtr own_;
  bool called_ = false, isThePlayer_ = false;
  SpritePtr chair_;
  ImagePtr figure_;
  TweenPtr glide_;
  std::shared_ptr<Eyelids> eyelids_;
};

}  // namespace quorbel
