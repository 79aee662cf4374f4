#pragma once

#include "achievements/Achievement.h"

namespace quorbel {

// Earned by beating a super champion at the first try. A duel that is unfinished when the player
// closes the game counts as lost.
class Directkill : public Achievement {
 public:
  using Achievement::Achievement;
  void operation(const std::string& name, const Value& level) override;
  Value toObject() const override { return toObjectWith("ids", ids_); }
  void fillFromObject(const Value& stored) override;

 private:
  enum Try { LOST = -1, LEFT = 0, WON = 1 };
  Value ids_ = Value::Map{};  // how the try at each level's super champion has ended
};

}  // namespace quorbel
