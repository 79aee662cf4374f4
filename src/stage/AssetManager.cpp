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

struct AssetManager::Load {
  std::vector<std::string> files;
  double scale;
  Callback<double> progress;
  std::size_t begun = 0, done = 0;
};

void AssetManager::load(const std::vector<std::string>& files, double scale, Callback<double> progress) {
  if (files.empty()) return progress(1.0);
  // Decoded pictures are large: no more of them than are needed to keep frames and workers busy.
  constexpr int AT_A_TIME = 3;
  const auto load = std::make_shared<Load>(Load{files, scale, std::move(progress)});
  for (int i = 0; i < AT_A_TIME; ++i) loadNext(load);
}

void AssetManager::loadNext(const std::shared_ptr<Load>& load) {
  if (load->begun == load->files.size()) return;
  Worker::run([self = sharedOf(this), load, file = load->files[load->begun++]] {
    auto decoded = std::make_shared<Decoded>(decode(file));
    EventLoop::post([self, load, decoded] {
      EventLoop::guarded(
          [&] { self->keep(decoded->name, decoded->description, decoded->picture, load->scale); });
      decoded->picture.reset();
      self->loadNext(load);
      const auto all = load->files.size();
      load->progress(++load->done == all ? 1.0 : double(load->done) / double(all));
    });
  });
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
