#pragma once

#include <functional>
#include <map>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Quorinne, the mistress of ceremonies, from hat to waist. She breathes, blinks, and moves her lips while she
// speaks. Her pictures are drawn like those of every avatar when she is called, and dropped when she leaves.
class Guide : public Sprite {
 public:
  enum Mood { SMILE, GLAD, WINK, SORRY };
  static constexpr double HEIGHT = 322;  // design points, like all of her

  void call();
  void leave();
  void speak(Mood mood);

 protected:
  void build() override;

 private:
  using Face = std::pair<int, int>;  // eyes and mouth
  void draw(Face face, const Rectangle& part, std::function<void(const TexturePtr&)> done);
  void wear(Face face);
  void onFrame(double seconds);

  SpritePtr body_;
  ImagePtr figure_, face_;
  std::map<Face, TexturePtr> faces_;
  Mood mood_ = SMILE;
  double time_ = 0, speaking_ = 0;  // seconds of this visit; that she goes on speaking
  int visit_ = 0;
};

}  // namespace quorbel
