#pragma once

#include <map>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "device/Timer.h"
#include "stage/Texture.h"

namespace quorbel {

// The pictures of one sheet, by their names.
class TextureAtlas {
 public:
  TexturePtr getTexture(const std::string& name) const;  // null if there is none

 private:
  friend class AssetManager;
  std::map<std::string, std::shared_ptr<Texture>> pictures_;
};

// Loads the game's pictures and finds them by their names. Other threads read the files, which are sent to
// the graphics card strip by strip, between frames. Each load reports its progress from 0 to 1, and the final
// 1 exactly once, even if files are missing or broken; a load without files reports 1 before the call
// returns. A removed picture keeps its pixels until it is no longer shown.
class AssetManager : public Object {
 public:
  // Reads the names and sizes of all pictures in a folder, so that views can be built before the pictures are
  // loaded. If a picture is shown before it is loaded, it is loaded at once, and stays.
  void expect(const std::string& folder, double scale);
  // Returns a picture, whether it is loaded or not; null if there is no such picture.
  TexturePtr picture(const std::string& name) const;

  // Loads files, which are named without their endings: "<folder>/ui" is a sheet of pictures if there is a
  // file "<folder>/ui.atlas", otherwise a single picture.
  void load(const std::vector<std::string>& files, double scale, Callback<double> progress);
  void remove(const std::string& baseName);
  // Keeps only the middle of this picture, `width` points wide; the rest is never seen on this device.
  void keepMiddle(const std::string& name, double width) { middles_[name] = width; }

  // Returns a loaded picture, a single one or one of a sheet; null if it isn't loaded.
  TexturePtr getTexture(const std::string& name) const;
  std::shared_ptr<const TextureAtlas> getTextureAtlas(const std::string& baseName) const;
  void add(const std::string& name, TexturePtr texture);
  std::size_t bytes() const;  // the memory that all textures take

 protected:
  void build() override;

 private:
  struct Load;
  struct Arrival;
  using Pictures = std::vector<std::shared_ptr<Texture>>;
  void loadNext(const std::shared_ptr<Load>& load);
  void readOn(const std::shared_ptr<Arrival>& arrival);
  void keep(const Arrival& arrival);
  void loadMissing(const std::string& sheet);
  std::shared_ptr<Texture> known(const std::string& name, const Rectangle& part, double scale,
                                 const std::string& sheet);
  void letGo();

  std::string folder_;  // the folder given to expect()
  double scale_ = 1;
  std::set<std::string> missed_;  // sheets that were shown before they were loaded
  std::map<std::string, double> middles_;
  std::map<std::string, std::vector<std::shared_ptr<Load>>> coming_;  // the loads that wait for each file
  std::map<std::string, std::shared_ptr<Texture>> known_;
  std::map<std::string, TexturePtr> textures_;
  std::map<std::string, std::shared_ptr<const TextureAtlas>> atlases_;
  std::vector<std::pair<std::shared_ptr<GpuTexture>, Pictures>> leaving_;
  std::shared_ptr<Timer> sweep_;
};

}  // namespace quorbel
