#pragma once

#include <map>

#include "input/keyboard/AccentBar.h"
#include "input/keyboard/KeyRows.h"

namespace quorbel {

// The keys of the game's keyboard and the fingers on them. A key is typed when its finger is lifted, on it or
// not far away. When several fingers overlap, characters come in the order in which their keys were pressed.
// Holding a letter offers its accents, holding "delete" goes on deleting.
class KeyBoardUI : public Sprite {
 public:
  static constexpr const char* UPDATE = "update";  // a key was typed: its id, a string

  void type(const std::string& v);  // a KeyBoardTypes
  const std::string& type() const { return rows_->type(); }
  // Returns false when the finger is on no key and has pressed none before.
  bool onTouch(const Touch& touch);
  // Types the keys on which fingers still rest, before something happens that must come after them.
  void typeHeld();
  void letGo();  // releases all keys without typing them
  Rectangle ownBounds() const override { return rows_->ownBounds(); }

 protected:
  void build() override;

 private:
  struct Press {
    int finger;
    KeyPtr key;
    // On the keyboard: where the finger aimed, and where it is now.
    Point meant, at;
    double time;
    bool isTyped = false;  // the key was typed already, and the finger only rests on it
  };
  std::vector<Press>::iterator pressOf(int finger);
  bool begin(const Touch& touch);
  void end(int finger);
  void follow(Press& press, Point at);
  void typeUpTo(std::size_t count);  // types the keys under the first `count` fingers
  bool wouldType(const Press& press) const;
  void onFrame();
  void offerAccents(Key& key);
  void closeAccents();

  std::map<std::string, std::shared_ptr<KeyRows>> layouts_;  // made when they are first wanted
  std::shared_ptr<KeyRows> rows_;
  std::vector<Press> presses_;  // in the order of their touches
  std::shared_ptr<AccentBar> accents_;
  double deleted_ = 0;
};

}  // namespace quorbel
