#include "stage/AssetManager.h"

#include <algorithm>
#include <sstream>

#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/Log.h"
#include "device/PngRows.h"
#include "device/Worker.h"
#include "stage/gpu/Gpu.h"

namespace quorbel {

TexturePtr TextureAtlas::getTexture(const std::string& name) const {
  auto found = pictures_.find(name);
  return found == pictures_.end() ? nullptr : found->second;
}

namespace {

// Each frame takes one strip of every picture that is being read: short work, and little memory.
constexpr int AT_A_TIME = 3, STRIP_PIXELS = 1 << 19;

std::string baseName(const std::string& path) { return path.substr(path.find_last_of('/') + 1); }

}  // namespace

// A picture on its way from its file to the graphics card.
struct AssetManager::Arrival {
  explicit Arrival(std::string path) : file(std::move(path)) {}
  const std::string file;
  std::optional<PngRows> source;
  std::optional<std::string> atlas;  // the description of a sheet
  std::optional<Bitmap> strip;
  std::shared_ptr<GpuTexture> texture;
  int rows = 0;  // that have arrived

  void readStrip() {
    if (!source) source.emplace(file + ".png"), atlas = Files::read(file + ".atlas");
    strip = source->next(std::max(1, STRIP_PIXELS / std::max(1, source->width())));
  }
  void takeStrip() {
    if (!texture) texture = Gpu::make(source->width(), source->height());
    Gpu::write(*texture, rows, *strip);
    rows += strip->height();
  }
  bool complete() const { return rows == source->height(); }
};

struct AssetManager::Load {
  std::vector<std::string> files;
  double scale;
  Callback<double> progress;
  std::size_t begun = 0, done = 0;
};

void AssetManager::load(const std::vector<std::string>& files, double scale, Callback<double> progress) {
  if (files.empty()) return progress(1.0);
  const auto load = std::make_shared<Load>(Load{files, scale, std::move(progress)});
  for (int i = 0; i < AT_A_TIME; ++i) loadNext(load);
}

void AssetManager::loadNext(const std::shared_ptr<Load>& load) {
  if (load->begun < load->files.size())
    readOn(load, std::make_shared<Arrival>(load->files[load->begun++]));
}

void AssetManager::readOn(const std::shared_ptr<Load>& load, const std::shared_ptr<Arrival>& arrival) {
  Worker::run([self = sharedOf(this), load, arrival] {
    arrival->readStrip();
    EventLoop::post([self, load, arrival] {
      if (arrival->strip) {
        arrival->takeStrip();
        if (!arrival->complete()) return self->readOn(load, arrival);
      }
      EventLoop::guarded([&] { self->keep(*arrival, load->scale); });
      self->loadNext(load);
      const auto all = load->files.size();
      load->progress(++load->done == all ? 1.0 : double(load->done) / double(all));
    });
  });
}

void AssetManager::keep(const Arrival& arrival, double scale) {
  const std::string name = baseName(arrival.file);
  if (!arrival.strip) return logLine("[AssetManager], missing or broken, " + name);
  const auto page = Texture::whole(arrival.texture, scale);
  if (!arrival.atlas) {
    textures_[name] = page;
    return;
  }
  auto atlas = std::make_shared<TextureAtlas>();
  std::istringstream lines(*arrival.atlas);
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
