#pragma once

#include "input/keyboard/KeyBoardTypes.h"
#include "stage/NineImage.h"
#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "stage/Tween.h"

namespace quorbel {

// One key of the game's keyboard. It lights up under a finger, and the light fades when the finger is lifted.
// Meanwhile its character is also shown above the key, where the finger doesn't hide it.
class Key : public Sprite {
 public:
  enum class Raised { Above, InPlace };  // where the character under the finger is shown
  explicit Key(KeyBoardTypes::Key key, Raised raised = Raised::Above)
      : key_(std::move(key)), where_(raised) {}

  const std::string& kid() const { return key_.id; }
  const std::string& additional() const { return key_.accents; }
  const Rectangle& area() const { return key_.place; }
  void down(bool v);
  void lower();  // hides that character, though the finger stays

 protected:
  void build() override;

 private:
  DisplayPtr content(double size, std::uint32_t color) const;
  void raise();
  Rectangle inner() const;  // without the gap to the next keys
  Rectangle above() const;

  const KeyBoardTypes::Key key_;
  const Raised where_;
  std::shared_ptr<NineImage> light_;
  SpritePtr raised_;
  TweenPtr fading_, lowering_;
  bool down_ = false;
};

using KeyPtr = std::shared_ptr<Key>;

}  // namespace quorbel
