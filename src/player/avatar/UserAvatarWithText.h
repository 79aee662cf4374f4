#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"

namespace quorbel {

// An avatar with a word on a dark band across its lower part.
class UserAvatarWithText : public UserAvatarIcon {
 public:
  UserAvatarWithText() : UserAvatarIcon(false) {}
  const std::string& text() const { return caption_->text(); }
  void text(const std::string& caption);

 protected:
  void build() override;

 private:
  TextFieldPtr caption_;
};

}  // namespace quorbel
