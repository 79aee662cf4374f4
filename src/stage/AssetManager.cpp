/*
 * Brings pictures from files to the graphics card and hands them out by name. load() starts up to
 * five files, a worker reads each strip by strip, and the event loop uploads the strips and enters
 * the finished picture with keep(). known_ holds one Texture object for each picture name, which
 * stays the same when its pixels come, go and come back, so views can hold on to it. coming_ lists
 * the loads that wait for a file, and leaving_ holds removed pictures until letGo() takes their
 * pixels.
 */
#include "stage/AssetManager.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <limits>
#include <sstream>

#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/Log.h"
#include "device/PngRows.h"
#include "device/Worker.h"
#include "stage/Painter.h"

namespace quorbel {

TexturePtr TextureAtlas::getTexture(const std::string& name) const {
  auto found = pictures_.find(name);
  return found == pictures_.end() ? nullptr : found->second;
}

namespace {

// Each frame takes one strip of every picture that is being read: short work, and little memory.
constexpr int AT_A_TIME = 5, STRIP_PIXELS = 3 << 17;

constexpr int SWEEP = 100;  // milliseconds
constexpr long UNSEEN = 4;  // frames after which a removed picture is no longer shown

// A line for each: left, top, width, height, name.
void forEachPart(const std::string& atlas,
                 const std::function<void(const std::string& name, const Rectangle& part)>& take) {
  // The name is the rest of the line, so it may contain spaces; the first line that doesn't fit
  // the pattern ends the reading.
  std::istringstream lines(atlas);
  Rectangle part;
  std::string name;
  while (lines >> part.x >> part.y >> part.width >> part.height && std::getline(lines >> std::ws, name))
    take(name, part);
}

std::string baseName(const std::string& path) { return path.substr(path.find_last_of('/') + 1); }

}  // namespace

// A picture on its way from its file to the graphics card.
struct AssetManager::Arrival {
  Arrival(std::string path, double scale, int widest) : file(std::move(path)), scale(scale), widest(widest) {}
  const std::string file;
  const double scale;
  const int widest;  // pixels, of the middle
  std::optional<PngRows> source;
  std::optional<std::string> atlas;  // the description of a sheet
  std::optional<Bitmap> strip;
  std::shared_ptr<GpuTexture> texture;
  int rows = 0;             // that have arrived
  int from = 0, width = 0;  // the columns that are kept

  void readStrip() {
    if (!source) {
      atlas = Files::read(file + ".atlas");
      source.emplace(file + ".png");
      // If widest is 1200 and the picture is 2000 wide, columns 400 to 1599 are kept.
      width = std::min(source->width(), widest);
      from = (source->width() - width) / 2;
    }
    // A picture 2048 pixels wide comes in strips of 192 rows. The inner max avoids a division by
    // zero, the outer one asks for at least one row of a very wide picture.
    strip = source->next(std::max(1, STRIP_PIXELS / std::max(1, source->width())));
    if (strip && width < strip->width()) strip = strip->columns(from, width);
  }
  void takeStrip() {
    if (!texture) texture = Gpu::make(width, source->height());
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
  // Each file that is done makes loadNext() start another one, so a load never has more than five
  // files under way.
  for (int i = 0; i < AT_A_TIME; ++i) loadNext(load);
}

// What is on its way already is waited for, not read twice.
void AssetManager::loadNext(const std::shared_ptr<Load>& load) {
  if (load->begun == load->files.size()) return;
  const std::string& file = load->files[load->begun++];
  auto& waiting = coming_[file];
  waiting.push_back(load);
  // Only the first load that asks for a file reads it; the others are served when it arrives.
  if (waiting.size() > 1) return;
  const auto middle = middles_.find(baseName(file));
  // A middle of 640 points at scale 1.5 comes to 960 pixels.
  const int widest = middle == middles_.end() ? std::numeric_limits<int>::max()
                                              : int(std::ceil(middle->second * load->scale));
  readOn(std::make_shared<Arrival>(file, load->scale, widest));
}

// Each round reads one strip on a worker, uploads it on the event loop and only then asks for the
// next, so the two don't work on the arrival at the same time. If no strip comes before the rows
// are complete, the file has failed, but it still counts as done for the loads that wait.
void AssetManager::readOn(const std::shared_ptr<Arrival>& arrival) {
  Worker::run([self = sharedOf(this), arrival] {
    arrival->readStrip();
    EventLoop::post([self, arrival] {
      if (arrival->strip) {
        EventLoop::guarded([&] { arrival->takeStrip(); });  // without this one it never becomes complete
        if (!arrival->complete()) return self->readOn(arrival);
      }
      EventLoop::guarded([&] { self->keep(*arrival); });
      // The entry is taken out before the callbacks run, so that a callback which asks for the
      // same file again starts a new reading.
      const auto arrived = self->coming_.extract(arrival->file);
      for (const auto& load : arrived.mapped()) {
        self->loadNext(load);
        const auto all = load->files.size();
        load->progress(++load->done == all ? 1.0 : double(load->done) / double(all));
      }
    });
  });
}

void AssetManager::keep(const Arrival& arrival) {
  const std::string name = baseName(arrival.file);
  if (!arrival.strip) return logLine("[AssetManager], missing or broken, " + name);
  const auto take = [&](const std::string& picked, const Rectangle& part) {
    // Reusing the known object gives the pixels to views that were built before the picture was
    // loaded.
    auto texture = known(picked, part, arrival.scale, name);
    texture->show(arrival.texture, part, arrival.scale);
    return texture;
  };
  if (!arrival.atlas) {
    // The left edge is negative by the columns cut away: with 400 cut and a width of 2000 the part
    // runs from -400 to 1600, so the picture keeps its full size.
    textures_[name] = take(
        name, {double(-arrival.from), 0, double(arrival.source->width()), double(arrival.source->height())});
    return;
  }
  auto atlas = std::make_shared<TextureAtlas>();
  forEachPart(*arrival.atlas, [&](const std::string& picked, const Rectangle& part) {
    atlas->pictures_[picked] = take(picked, part);
  });
  atlases_[name] = atlas;
}

std::shared_ptr<Texture> AssetManager::known(const std::string& name, const Rectangle& part, double scale,
                                             const std::string& sheet) {
  auto& texture = known_[name];
  if (!texture) texture = std::make_shared<Texture>(part, scale, sheet);
  return texture;
}

void AssetManager::loadMissing(const std::string& sheet) {
  // missed_ keeps this to one load for each sheet, even if the file is broken, until remove()
  // forgets the name.
  if (sheet.empty() || !missed_.insert(sheet).second) return;
  logLine("[AssetManager], drawn before it was loaded, " + sheet);
  load({folder_ + sheet}, scale_, nullptr);
}

void AssetManager::expect(const std::string& folder, double scale) {
  // Names are joined straight to the folder, so it has to end with a slash.
  folder_ = folder;
  scale_ = scale;
  Painter::onMissing = {this, &AssetManager::loadMissing};
  for (const auto& file : Files::list(folder)) {
    if (!file.ends_with(".png")) continue;
    const std::string name = file.substr(0, file.size() - 4);
    if (const auto atlas = Files::read(folder + name + ".atlas")) {
      forEachPart(*atlas, [&](const std::string& picked, const Rectangle& part) {
        known(picked, part, scale, name);
      });
    } else {
      const PngRows picture(folder + file);
      known(name, {0, 0, double(picture.width()), double(picture.height())}, scale, name);
    }
  }
}

TexturePtr AssetManager::picture(const std::string& name) const {
  if (const auto loaded = getTexture(name)) return loaded;
  const auto found = known_.find(name);
  return found == known_.end() ? nullptr : found->second;
}

void AssetManager::add(const std::string& name, TexturePtr texture) { textures_[name] = std::move(texture); }

void AssetManager::build() {
  sweep_ = make<Timer>(SWEEP, 0);
  sweep_->onTimer = {this, &AssetManager::letGo};
}

// The entry in known_ stays, so picture() still returns the object after the removal.
void AssetManager::remove(const std::string& name) {
  missed_.erase(name);
  Pictures pictures;
  if (const auto atlas = atlases_.find(name); atlas != atlases_.end()) {
    for (const auto& [picked, texture] : atlas->second->pictures_) pictures.push_back(texture);
  } else if (const auto single = known_.find(name); single != known_.end() && textures_.count(name)) {
    pictures.push_back(single->second);
  }
  textures_.erase(name);
  atlases_.erase(name);
  if (pictures.empty()) return;
  leaving_.emplace_back(pictures.front()->gpu(), std::move(pictures));
  if (!sweep_->running()) sweep_->start();
}

// Removed pictures lose their pixels once they are no longer shown: a view may still slide out with them.
void AssetManager::letGo() {
  std::erase_if(leaving_, [](const auto& sheet) {
    const auto& [gpu, pictures] = sheet;
    // A picture last drawn in frame 100 stays until frame 104.
    if (gpu && Gpu::frame() - gpu->drawn < UNSEEN) return false;
    for (const auto& picture : pictures) {
      if (picture->gpu() == gpu) picture->lose();  // it may have come back
    }
    return true;
  });
  if (leaving_.empty()) sweep_->stop();
}

// Single pictures win over parts of sheets, and among the sheets the first by name wins.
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
