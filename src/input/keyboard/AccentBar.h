#pragma once

#include "input/keyboard/Key.h"

namespace quorbel {

// The accents of a letter, side by side above its key. The finger that holds the key slides onto one of them.
class AccentBar : public Sprite {
 public:
  explicit AccentBar(const Key& key) : key_(key) {}

  void point(Point onKeyboard);                        // lights up the accent under the finger
  const Key* chosen() const { return chosen_.get(); }  // null: the plain letter

 protected:
  void build() override;

 private:
  const Key& key_;
  std::vector<KeyPtr> accents_;
  KeyPtr chosen_;
};

}  // namespace quorbel
