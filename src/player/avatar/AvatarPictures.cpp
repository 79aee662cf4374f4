/*
 * Turns an avatar text into the address of a picture and loads that picture. load() tries the copy
 * on the device first and falls back to a download, which ends with null unless the caller allows
 * it and isOurs() accepts the address. The caller gets a downloaded picture before the copy is
 * saved.
 */
#include "player/avatar/AvatarPictures.h"

#include "core/Config.h"
#include "device/SocialNetwork.h"

namespace quorbel {

namespace {

// People write their own avatar texts: any other address would learn who looks at them, or belong to
// something in the home of whoever does.
bool isOurs(const std::string& address) {
  for (const std::string scheme : {"https://", "http://"})
    if (address.starts_with(scheme + SocialNetwork::PICTURES)) return true;
  // The slash keeps out a longer host name that merely begins like the server's.
  return address.starts_with(Config::server() + "/");
}

}  // namespace

bool AvatarPictures::isFacebookURL(const std::string& address) {
  return address.find("facebook.com/") != address.npos;
}

std::string AvatarPictures::addressOf(const std::string& avatarStr, bool seated) {
  if (avatarStr.find("://") != avatarStr.npos) return avatarStr;
  const std::size_t comma = avatarStr.find(',');
  // Without a comma, npos makes substr() take the whole text; "a.png,b.png" gives "a.png" here and
  // "b.png" below.
  if (!seated) return Config::serverURL() + avatarStr.substr(0, comma);
  return comma == avatarStr.npos ? "" : Config::serverURL() + avatarStr.substr(comma + 1);
}

void AvatarPictures::load(const std::string& address, bool fromNetwork,
                          ExternalImagesManager::OnPicture done) {
  auto& images = ExternalImagesManager::getInstance();
  const std::string name = ExternalImagesManager::getFileNameFromURL(address);
  // A name that is empty or all dots, such as "..", can't serve as a file name, so that picture
  // skips the local copy.
  const bool keeps = !isFacebookURL(address) && name.find_first_not_of('.') != name.npos;

  const auto download = [&images, address, name, keeps, fromNetwork, done] {
    if (!fromNetwork || !isOurs(address)) return done(nullptr);
    const auto take = [&images, name, keeps, done](const auto& picture) {
      done(picture);
      if (keeps) images.saveImageToLocal(picture, name);
    };
    images.loadRemoteBitmap(address, {&images, take});
  };
  if (!keeps) return download();
  const auto takeKept = [download, done](const auto& picture) {
    if (picture)
      done(picture);
    else
      download();
  };
  images.loadLocalBitmap(images.getLocalImageFile(name), {&images, takeKept});
}

}  // namespace quorbel
