#pragma once

#include "core/BaseScreen.h"
#include "player/avatar/UserAvatarIcon.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// The first visit: the player picks a face and is in the game.
class RegistrationScreen1Step : public BaseScreen {
 public:
  static constexpr const char* NAME = "RegistrationScreen1Step";

 protected:
  void build() override;
  void initializeContent() override;

 private:
  static constexpr int COLUMNS = 3, FACES = 12;
  std::shared_ptr<Row> addFaces(int first);
  void select(int index);
  void complete();

  Params data_;  // nextScreen and nextScreenData; without them the player goes back
  std::vector<std::shared_ptr<UserAvatarIcon>> faces_;
  int chosen_ = 0;
};

}  // namespace quorbel
