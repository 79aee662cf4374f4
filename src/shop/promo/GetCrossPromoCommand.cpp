/*
 * Asks the server for the banner once per run, then answers from the stored picture or a fresh
 * download. Each path ends in answer(), with a null texture where there is no usable banner.
 * Callbacks hold the command itself, which keeps it alive between the steps.
 */
#include "shop/promo/GetCrossPromoCommand.h"

#include "core/Config.h"
#include "core/Dimension.h"
#include "core/Logger.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "device/Files.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

namespace {

constexpr const char *TAG = "[GetCrossPromoCommand]", *VERSION = SOEnum::PROMO_IMAGE_VERSION_SO_NAME;
Value known;  // what the server has said in this run; null until it has

SORepository& versions() {
  static SORepository store(SOEnum::PROMO_IMAGE_VERSION_SO_NAME);
  return store;
}

}  // namespace

void GetCrossPromoCommand::execute(Answer callback) {
  callback_ = std::move(callback);
  if (!known.isNull()) return onReply(known);
  const auto self = sharedOf(this);  // a command has nobody else to keep it
  Services::getInstance().apiWithoutToken(ApiEnum::GET_CROSS_PROMO_INFO,
                                          Value::Map{{"hd", Dimension::isHdDevice() ? 1 : 0}}, "GET",
                                          {this, [self](const Value& reply) { self->onReply(reply); }});
}

void GetCrossPromoCommand::onReply(const Value& reply) {
  if (!reply.has("data")) {
    Logger::log(TAG, "WARNING", "the server doesn't say");
    return answer(nullptr);  // it is asked again next time
  }
  // Kept before the picture's name is checked, so a reply with an unusable name isn't asked for
  // again in this run.
  known = reply;
  const Value& banner = reply["data"];
  link_ = banner["url"].text();
  version_ = banner["updated_at"].text();
  image_ = banner["image"].text();
  file_ = ExternalImagesManager::getFileNameFromURL(image_);
  if (!ExternalImagesManager::isFileName(file_)) return answer(nullptr);
  auto& images = ExternalImagesManager::getInstance();
  const std::string copy = images.getLocalImageFile(file_);
  // The stored version alone isn't enough: the file may be gone. A copy that exists but can't be
  // read is downloaded again, too.
  if (versions().load()[VERSION].text() != version_ || !Files::exists(copy)) return download();
  const auto onRead = [self = sharedOf(this)](const auto& picture) {
    if (picture)
      self->show(picture);
    else
      self->download();
  };
  images.loadLocalBitmap(copy, {this, onRead});
}

void GetCrossPromoCommand::download() {
  // The version makes the address differ when a new picture keeps its old name.
  const std::string address = Config::serverURL() + image_ + "?" + Http::encode(version_);
  const auto keep = [self = sharedOf(this)](const ExternalImagesManager::Picture& picture) {
    if (!picture) return self->answer(nullptr);
    auto& images = ExternalImagesManager::getInstance();
    Files::remove(images.getLocalImageFile(self->file_));
    images.saveImageToLocal(picture, self->file_);
    // Saved after the picture, so a run that ends earlier doesn't record a version it hasn't
    // stored.
    versions().save(Value::Map{{VERSION, self->version_}});
    self->show(picture);
  };
  ExternalImagesManager::getInstance().loadRemoteBitmap(address, {this, keep});
}

void GetCrossPromoCommand::show(const ExternalImagesManager::Picture& picture) {
  answer(Texture::fromBitmap(*picture, Dimension::stageScale()));
}

void GetCrossPromoCommand::answer(const TexturePtr& texture) {
  // Emptied before the call, so the callback may start this command again without its new callback
  // being lost.
  const auto asked = std::exchange(callback_, {});
  asked(texture, link_);
}

}  // namespace quorbel
