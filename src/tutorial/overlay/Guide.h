#pragma once

#include <map>
#include <string>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Quorinne, the mistress of ceremonies, from hat to waist. Her face, her head and her hand say what she says:
// she greets, shows, has a tip or is sorry. She breathes and blinks, and moves her lips while she speaks.
class Guide : public Sprite {
 public:
  enum Mood { SMILE, GLAD, WINK, SORRY };
  static constexpr double HEIGHT = 252;  // design points, like all of her

  void call();
  void speak(Mood mood);

 protected:
  void build() override;

 private:
  ImagePtr add(const SpritePtr& to, const char* name, Point at);
  void wear(const char* eyes, const char* mouth);
  void onFrame(double seconds);

  SpritePtr body_, head_, hand_;
  std::map<std::string, ImagePtr> faces_, arms_;  // only some of them are seen
  Mood mood_ = SMILE;
  double time_ = 0, spoken_ = 0;  // seconds: of this visit, and of what she says
  double tilt_ = 0, raised_ = 0;  // radians: where head and hand come from
};

}  // namespace quorbel
