#pragma once

#include "input/keyboard/KeyBoardTypes.h"
#include "stage/NineImage.h"
#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "stage/Tween.h"

namespace quorbel {

// One key as it is drawn. A finger lights it up at once; when it is lifted the light fades. The character
// under the finger is held up above it, where it can be seen.
class Key : public Sprite {
 public:
  enum class Raised { Above, InPlace };  // where its character is held up
  explicit Key(KeyBoardTypes::Key key, Raised raised = Raised::Above)
      : key_(std::move(key)), where_(raised) {}

  const std::string& kid() const { return key_.id; }
  const std::string& additional() const { return key_.accents; }
  const Rectangle& area() const { return key_.place; }
  void down(bool v);
  void lower();  // its character; the finger stays

 protected:
  void build() override;

 private:
  DisplayPtr content(double size, std::uint32_t color) const;
  void raise();
  Rectangle inner() const;  // without the room between keys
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
