#pragma once

#include <string>
#include <vector>

#include "player/avatar/AvatarCreator.h"

namespace quorbel {

// The super champions of the pages around the one in view, each drawn on another thread before its page
// comes.
class SeatedFigures : public Object {
 public:
  static SeatedFigures& inst();
  TexturePtr get(const std::string& avatarStr, AvatarCreator::OnTexture later, bool canLoadAvatars);
  void prepare(const std::string& avatarStr);

 private:
  void keep(const TexturePtr& texture, const std::string& avatarStr);
  std::vector<std::pair<std::string, TexturePtr>> figures_;  // the last one needed at the end
};

}  // namespace quorbel
