#include "stage/AssetManager.h"

#include <sstream>

#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/Log.h"
#include "device/Worker.h"
#include "stage/gpu/Gpu.h"

namespace quorbel {

TexturePtr TextureAtlas::getTexture(const std::string& name) const {
  auto found = pictures_.find(name);
  return found == pictures_.end() ? nullptr : found->second;
}

namespace {

struct Decoded {
  std::string name, description;  // an empty description: a single picture
  std::optional<Bitmap> picture;
};

std::string baseName(const std::string& path) { return path.substr(path.find_last_of('/') + 1); }

Decoded decode(const std::string& file) {
  Decoded decoded{baseName(file), Files::read(file + ".atlas").value_or(""), std::nullopt};
  if (auto bytes = Files::read(file + ".png")) decoded.picture = Bitmap::decode(*bytes);
  return decoded;
}

}  // namespace

void AssetManager::load(const std::vector<std::string>& files, double scale, Callback<double> progress) {
  if (files.empty()) return progress(1.0);
  const auto left = std::make_shared<std::size_t>(files.size());  // the game's thread only
  for (const auto& file : files) {
    Worker::run([self = weak_from_this(), file, scale, progress, left, all = files.size()] {
      auto decoded = std::make_shared<Decoded>(decode(file));
      EventLoop::post([self, decoded, scale, progress, left, all] {
        if (auto manager = std::static_pointer_cast<AssetManager>(self.lock())) {
          EventLoop::guarded(
              [&] { manager->keep(decoded->name, decoded->description, decoded->picture, scale); });
        }
        --*left;
        progress(*left == 0 ? 1.0 : double(all - *left) / double(all));
      });
    });
  }
}

void AssetManager::keep(const std::string& name, const std::string& description,
                        const std::optional<Bitmap>& picture, double scale) {
  if (!picture) return logLine("[AssetManager], missing or broken, " + name);
  const auto page = Texture::fromBitmap(*picture, scale);
  if (description.empty()) {
    textures_[name] = page;
    return;
  }
  auto atlas = std::make_shared<TextureAtlas>();
  std::istringstream lines(description);
  Rectangle place;
  std::string picked;
  while (lines >> place.x >> place.y >> place.width >> place.height &&
         std::getline(lines >> std::ws, picked)) {
    atlas->pictures_[picked] = Texture::region(page, place);
  }
  atlases_[name] = atlas;
}

void AssetManager::add(const std::string& name, TexturePtr texture) { textures_[name] = std::move(texture); }

void AssetManager::remove(const std::string& name) {
  textures_.erase(name);
  atlases_.erase(name);
}

TexturePtr AssetManager::getTexture(const std::string& name) const {
  if (auto found = textures_.find(name); found != textures_.end()) return found->second;
  for (const auto& [page, atlas] : atlases_) {
    if (auto texture = atlas->getTexture(name)) return texture;
  }
  return nullptr;
}

std::shared_ptr<const TextureAtlas> AssetManager::getTextureAtlas(const std::string& name) const {
  auto found = atlases_.find(name);
  return found == atlases_.end() ? nullptr : found->second;
}

std::size_t AssetManager::bytes() const { return Gpu::textureBytes(); }

}  // namespace quorbel
