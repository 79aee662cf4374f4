#pragma once

#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/Texture.h"

namespace quorbel {

// The pictures of one page, by name.
class TextureAtlas {
 public:
  TexturePtr getTexture(const std::string& name) const;  // none when missing

 private:
  friend class AssetManager;
  std::map<std::string, TexturePtr> pictures_;
};

// Pictures in memory, by name. Files are read on workers and sent to the graphics card strip by strip,
// between frames. Each load reports its progress from 0 to 1 and exactly one final 1, also when files are
// missing or broken; an empty load reports 1 before the call returns. Unloading drops names only: what is
// shown keeps its pixels.
class AssetManager : public Object {
 public:
  // Files without their ending: "<folder>/ui" is a picture, or an atlas when "<folder>/ui.atlas" stands
  // beside it.
  void load(const std::vector<std::string>& files, double scale, Callback<double> progress);
  void remove(const std::string& baseName);

  TexturePtr getTexture(
      const std::string& name) const;  // a single picture or one of any atlas; none when missing
  std::shared_ptr<const TextureAtlas> getTextureAtlas(const std::string& baseName) const;
  void add(const std::string& name, TexturePtr texture);
  std::size_t bytes() const;  // of all textures alive

 private:
  struct Load;
  struct Arrival;
  void loadNext(const std::shared_ptr<Load>& load);
  void readOn(const std::shared_ptr<Load>& load, const std::shared_ptr<Arrival>& arrival);
  void keep(const Arrival& arrival, double scale);

  std::map<std::string, TexturePtr> textures_;
  std::map<std::string, std::shared_ptr<const TextureAtlas>> atlases_;
};

}  // namespace quorbel
