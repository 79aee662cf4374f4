#include "server/ExternalImagesManager.h"

#include <algorithm>

#include "core/Config.h"
#include "core/Logger.h"
#include "device/Backup.h"
#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/Worker.h"

namespace quorbel {

namespace {

constexpr const char* TAG = "[ExternalImagesManager]";
constexpr int LARGEST_SIDE = 2048;

bool isWebAddress(const std::string& url) {
  return url.starts_with("http://") || url.starts_with("https://");
}

}  // namespace

ExternalImagesManager& ExternalImagesManager::getInstance() {
  static const auto manager = make<ExternalImagesManager>();
  return *manager;
}

std::string ExternalImagesManager::getFileNameFromURL(const std::string& url) {
  return url.substr(url.rfind('/') + 1);
}

bool ExternalImagesManager::isFileName(const std::string& name) {
  return !name.empty() && name != "." && name != ".." &&
         std::ranges::none_of(name, [](unsigned char c) { return c < ' ' || c == '/' || c == '\\'; });
}

std::string ExternalImagesManager::imagesDir() const { return Config::appDirPath() + "images/"; }

ExternalImagesManager::Load ExternalImagesManager::find(const std::string& url) const {
  const auto found =
      std::find_if(loads_.begin(), loads_.end(), [&](const Load& load) { return load->url == url; });
  return found == loads_.end() ? nullptr : *found;
}

ExternalImagesManager::Load ExternalImagesManager::add(const std::string& url, OnPicture callback) {
  loads_.push_back(std::make_shared<LoaderData>(LoaderData{url, {std::move(callback)}, nullptr}));
  return loads_.back();
}

void ExternalImagesManager::loadRemoteBitmap(const std::string& remoteURL, OnPicture callback) {
  clearRemoteLoadingCallback(callback);
  if (const auto running = find(remoteURL)) {
    running->callbacks.push_back(std::move(callback));
    return;
  }
  if (!isWebAddress(remoteURL)) {
    Logger::log(TAG, "WARNING", "not a web address:", remoteURL);
    return EventLoop::post([callback] { callback(nullptr); });
  }
  Logger::log(TAG, "loadRemoteBitmap", remoteURL);
  const auto load = add(remoteURL, std::move(callback));
  HttpRequest request{"GET", remoteURL};
  request.followsRedirects = true;
  load->transfer = Http::send(
      request, {this, [this, load](const HttpReply& reply) {
                  if (!reply.ok || reply.status >= 400) {
                    Logger::log(TAG, "WARNING",
                                "File not loaded. URL=" + load->url + ". Error=" + reply.error, reply.status);
                    return finish(load, nullptr);
                  }
                  decode(load, [body = reply.body] { return body; });
                }});
}

bool ExternalImagesManager::loadLocalBitmap(const std::string& file, OnPicture callback) {
  if (!Files::exists(file)) {
    callback(nullptr);
    return false;
  }
  const std::string url = "file://" + file;
  if (const auto running = find(url)) {
    running->callbacks.push_back(std::move(callback));
  } else {
    decode(add(url, std::move(callback)), [file] { return Files::read(file).value_or(""); });
  }
  return true;
}

void ExternalImagesManager::clearRemoteLoadingCallback(const OnPicture& callback) {
  const auto alone = std::find_if(loads_.begin(), loads_.end(), [&](const Load& load) {
    return load->callbacks.size() == 1 && load->callbacks.front() == callback;
  });
  if (alone == loads_.end()) return;
  Logger::log(TAG, "Loading was cancelled.", (*alone)->url);
  (*alone)->callbacks.clear();
  if ((*alone)->transfer) (*alone)->transfer->close();
  loads_.erase(alone);
}

void ExternalImagesManager::decode(const Load& load, std::function<std::string()> read) {
  Worker::run([self = sharedOf(this), load, read = std::move(read)] {
    auto bitmap = Bitmap::decode(read(), LARGEST_SIDE);
    const Picture picture = bitmap ? std::make_shared<const Bitmap>(std::move(*bitmap)) : nullptr;
    if (!picture && !isWebAddress(load->url)) Files::remove(load->url.substr(load->url.find("://") + 3));
    EventLoop::post([self, load, picture] { self->finish(load, picture); });
  });
}

void ExternalImagesManager::finish(const Load& load, Picture picture) {
  loads_.remove(load);
  for (const auto& callback : std::exchange(load->callbacks, {})) callback(picture);
}

void ExternalImagesManager::saveImageToLocal(Picture picture, const std::string& imageName) {
  const std::string file = getLocalImageFile(imageName);
  if (!picture || !isFileName(imageName) || Files::exists(file)) return;
  Worker::run([picture, file, folder = imagesDir()] {
    if (!Files::makeFolder(folder) || !Files::write(file, picture->png())) {
      return EventLoop::post([file] { Logger::log(TAG, "WARNING", "Save image error", file); });
    }
    Backup::inst().exclude(file);
  });
}

}  // namespace quorbel
