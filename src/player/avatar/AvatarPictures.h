#pragma once

#include "server/ExternalImagesManager.h"

namespace quorbel {

// Some avatar texts aren't drawings but name a picture: by its full address, or by its path on the server.
// Champions have two paths, joined by ",": one for the icon and one for the seated figure.
struct AvatarPictures {
  static bool isFacebookURL(const std::string& address);
  static std::string addressOf(const std::string& avatarStr, bool seated);  // empty: there is none

  // From the copy on this device, else from its address, if that is allowed. Pictures of the server are
  // copied here; those of the social network aren't, because their names don't tell whose they are.
  static void load(const std::string& address, bool fromNetwork, ExternalImagesManager::OnPicture done);
};

}  // namespace quorbel
