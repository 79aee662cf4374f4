#pragma once

#include <map>
#include <string>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The figure of the guide: Quorinne, the mistress of ceremonies, from hat to waist. Her face, head and hand
// follow her mood. She breathes and blinks, and moves her lips while she speaks.
class Guide : public Sprite {
 public:
  enum Mood { SMILE, GLAD, WINK, SORRY };
  static constexpr double HEIGHT = 252;  // in design points

  void call();            // before she appears: she is glad, and silent
  void speak(Mood mood);  // takes on this mood and moves her lips for a moment

 protected:
  void build() override;

 private:
  ImagePtr add(const SpritePtr& to, const char* name, Point at);
  void wear(const char* eyes, const char* mouth);
  void onFrame(double seconds);

  SpritePtr body_, head_, hand_;
  std::map<std::string, ImagePtr> faces_, arms_;  // for all moods; only those of the present one are visible
  Mood mood_ = SMILE;
  double time_ = 0, spoken_ = 0;  // seconds since she was called, and since she began to speak
  double tilt_ = 0, raised_ = 0;  // radians: head and hand begin to move at these angles
};

}  // namespace quorbel
