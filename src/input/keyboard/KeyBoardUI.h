#pragma once

#include <map>

#include "input/keyboard/AccentBar.h"
#include "input/keyboard/KeyRows.h"

namespace quorbel {

// The keys and the fingers on them. A key types when its finger is lifted, on it or not far away; characters
// come in the order in which their keys were pressed, however the fingers overlap. Holding a letter offers
// its accents, holding "delete" goes on deleting.
class KeyBoardUI : public Sprite {
 public:
  static constexpr const char* UPDATE = "update";  // a key was typed: its id, a string

  void type(const std::string& v);  // a KeyBoardTypes
  const std::string& type() const { return rows_->type(); }
  bool onTouch(const Touch& touch);  // false: the finger is on no key and came from none
  void typeHeld();  // the keys under resting fingers, before something that must come after them
  void letGo();     // of all keys, without typing them
  Rectangle ownBounds() const override { return rows_->ownBounds(); }

 protected:
  void build() override;

 private:
  struct Press {
    int finger;
    KeyPtr key;
    Point meant, at;  // on the keyboard: where it counts from, where the finger is
    double time;
    bool isTyped = false;  // already: its finger only rests there
  };
  std::vector<Press>::iterator pressOf(int finger);
  bool begin(const Touch& touch);
  void end(int finger);
  void follow(Press& press, Point at);
  void typeUpTo(std::size_t count);  // what the fingers that came first hold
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
