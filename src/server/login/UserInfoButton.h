#pragma once

#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// One of the two progressions that the player can choose from: a numbered card that says where it was played
// and what was reached.
class UserInfoButton : public BaseButton {
 public:
  explicit UserInfoButton(int number) : number_(number) {}
  static std::string placeOf(const Value& userInfo);  // where it was played, such as "sur cet appareil"

  const Value& userData() const { return userData_; }
  void userData(const Value& userInfo);

 protected:
  void build() override;

 private:
  TextFieldPtr addCounter(const std::string& icon, double x);

  int number_;
  Value userData_;
  TextFieldPtr where_, superChampions_, champions_, credits_;
};

}  // namespace quorbel
