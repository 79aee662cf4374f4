#pragma once

#include "achievements/AchEnum.h"
#include "achievements/Achievement.h"

namespace quorbel {

// Earned by beating a number of different champions. A champion who is beaten again counts once.
class Headhanter : public Achievement {
 public:
  using Achievement::Achievement;
  void operation(const std::string& name, const Value& argument) override {
    if (name != AchOperation::INC) return;
    const std::string key = argument.text();
    if (!ids_.has(key)) ++_value;
    ids_.set(key, ids_[key].integer() + 1);
  }
  Value toObject() const override { return toObjectWith("ids", ids_); }
  void fillFromObject(const Value& stored) override {
    Achievement::fillFromObject(stored);
    if (stored.has("ids")) ids_ = stored["ids"];
  }

 private:
  Value ids_ = Value::Map{};
};

}  // namespace quorbel
