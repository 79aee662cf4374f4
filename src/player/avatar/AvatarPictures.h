#pragma once

#include "server/ExternalImagesManager.h"

namespace quorbel {

// Loads the pictures of avatars that aren't drawn. Their text names a picture, by its full address or by its
// path on the server. Champions have two paths, joined by ",": one for the icon and one for the seated
// figure.
struct AvatarPictures {
  static bool isFacebookURL(const std::string& address);
  static std::string addressOf(const std::string& avatarStr, bool seated);  // empty when there is none

  // Loads the picture from the copy on this device, or else from its address, if `fromNetwork` allows that.
  // Pictures of the server are copied to this device. Those of the social network aren't, because their file
  // names don't tell whom they show.
  static void load(const std::string& address, bool fromNetwork, ExternalImagesManager::OnPicture done);
};

}  // namespace quorbel
