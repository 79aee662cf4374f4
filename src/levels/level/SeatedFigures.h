#pragma once

#include <string>
#include <vector>

#include "player/avatar/AvatarCreator.h"

namespace quorbel {

// Keeps pictures of the seated super champions near the page in view. Each is drawn on another thread before
// the player comes to its page.
class SeatedFigures : public Object {
 public:
  static SeatedFigures& inst();
  TexturePtr get(const std::string& avatarStr, AvatarCreator::OnTexture later, bool canLoadAvatars);
  void prepare(const std::string& avatarStr);

 private:
  void keep(const TexturePtr& texture, const std::string& avatarStr);
  std::vector<std::pair<std::string, TexturePtr>> figures_;  // the one needed last is at the end
};

}  // namespace quorbel
