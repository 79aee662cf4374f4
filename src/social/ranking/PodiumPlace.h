#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// One of the podium's three steps, the best on the highest, with whoever stands there. Its origin is the
// middle of its foot.
class PodiumPlace : public Sprite {
 public:
  explicit PodiumPlace(int place) : place_(place) {}  // 1 to 3
  void welcome(const std::string& avatar);
  void free();  // nobody has it yet

 protected:
  void build() override;

 private:
  void fill(bool isTaken);

  int place_;
  std::shared_ptr<UserAvatarIcon> face_;
  ImagePtr medal_, free_;
  TextFieldPtr number_;
};

}  // namespace quorbel
