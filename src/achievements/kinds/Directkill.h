#pragma once

#include "achievements/Achievement.h"

namespace quorbel {

// A super champion beaten at the first try. A duel that was left for good is lost.
class Directkill : public Achievement {
 public:
  using Achievement::Achievement;
  void operation(const std::string& name, const Value& level) override;
  Value toObject() const override { return toObjectWith("ids", ids_); }
  void fillFromObject(const Value& stored) override;

 private:
  enum Try { LOST = -1, LEFT = 0, WON = 1 };
  Value ids_ = Value::Map{};  // the tries by level
};

}  // namespace quorbel
