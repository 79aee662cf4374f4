#include "server/CheckNewVersion.h"

#include "core/Config.h"
#include "core/Game.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/Platform.h"
#include "core/SOEnum.h"
#include "core/TextUtils.h"
#include "device/OpenAddress.h"
#include "server/ApiEnum.h"
#include "server/NewVersionPopup.h"

namespace quorbel {

CheckNewVersion& CheckNewVersion::inst() {
  static const auto check = make<CheckNewVersion>();
  return *check;
}

CheckNewVersion::CheckNewVersion()
    : repository_(SOEnum::CHECK_NEW_VERSION_SO_NAME), savedVersion_(repository_.load()["savedV"].text()) {}

void CheckNewVersion::execute(const std::string& platform, const std::string& localVersion) {
  localVersion_ = localVersion;
  const Value data =
      Value::Map{{"platform", platform == Platform::OS_WINDOWS ? Platform::OS_ANDROID : platform}};
  request_ = make<ServiceRequest>(ApiEnum::CHANGE_LOG_GET_LAST, "", data, "GET",
                                  ServiceRequest::Reply(this, &CheckNewVersion::onGetChangelogComplete));
  request_->send();
}

void CheckNewVersion::onGetChangelogComplete(const Value& reply) {
  request_ = nullptr;
  const Value& data = reply["data"];
  if (!data.isMap()) {
    return Logger::log("[CheckNewVersion]", "onGetChangelogComplete respons is not valid");
  }
  remoteVersion_ = data["version"].text();
  changelog_ = data["changelog"].text();
}

bool CheckNewVersion::isDue() {
  Logger::logToFile("[CheckNewVersion]", savedVersion_, remoteVersion_, localVersion_);
  if (remoteVersion_.empty() || remoteVersion_ == savedVersion_) return false;
  savedVersion_ = remoteVersion_;
  repository_.save(Value::Map{{"savedV", savedVersion_}});
  return TextUtils::versionCodeToInt(remoteVersion_) > TextUtils::versionCodeToInt(localVersion_);
}

bool CheckNewVersion::check(Callback<> callback) {
  callback_ = std::move(callback);
  if (!isDue()) {
    onClose();
    return false;
  }
  sendNotification(ShowPopupNote(NewVersionPopup::NAME, {NewVersionPopup::CHANGELOG(changelog_)}));
  if (const auto popup = getElement<NewVersionPopup>(NewVersionPopup::NAME)) {
    popup->asset()->addEventListener(NewVersionPopup::ACTION_COMPLETE, {this, &CheckNewVersion::onAction});
    popup->asset()->addEventListener(NewVersionPopup::CLOSE, {this, &CheckNewVersion::onClose});
  }
  return true;
}

void CheckNewVersion::onAction() { openAddress(Config::rateLink()); }

void CheckNewVersion::onClose() {
  Game::unloadTextures({NewVersionPopup::TEXTURES});
  std::exchange(callback_, nullptr)();
}

}  // namespace quorbel
