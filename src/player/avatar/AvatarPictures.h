#pragma once

#include "server/ExternalImagesManager.h"

namespace quorbel {

// Avatar texts that are no drawing name a picture: by its full address, or by paths on the server, where a
// champion has two, for the icon and the seated figure, joined by ",".
struct AvatarPictures {
  static bool isFacebookURL(const std::string& address);
  static std::string addressOf(const std::string& avatarStr, bool seated);  // empty: there is none

  // From the copy on this device, else from its address, if that is allowed. Pictures of the server are
  // copied here; those of the social network aren't, because their names don't tell whose they are.
  static void load(const std::string& address, bool fromNetwork, ExternalImagesManager::OnPicture done);
};

}  // namespace quorbel
