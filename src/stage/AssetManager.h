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

// The pictures of one page, by name.
class TextureAtlas {
 public:
  TexturePtr getTexture(const std::string& name) const;  // none when missing

 private:
  friend class AssetManager;
  std::map<std::string, std::shared_ptr<Texture>> pictures_;
};

// Pictures by name. Files are read on workers and sent to the graphics card strip by strip, between frames.
// Each load reports its progress from 0 to 1 and exactly one final 1, also when files are missing or broken;
// an empty load reports 1 before the call returns. What was removed keeps its pixels until it is no longer
// shown.
class AssetManager : public Object {
 public:
  // Learns the names and sizes of all pictures in a folder, so that views can be built before these are
  // loaded. One that is drawn without pixels is then loaded at once, and stays.
  void expect(const std::string& folder, double scale);
  // With or without pixels; none: there is no such picture.
  TexturePtr picture(const std::string& name) const;

  // Files without their ending: "<folder>/ui" is a picture, or an atlas when "<folder>/ui.atlas" stands
  // beside it.
  void load(const std::vector<std::string>& files, double scale, Callback<double> progress);
  void remove(const std::string& baseName);
  // Of this picture only the middle is kept, so wide in its points; the rest is never seen on this device.
  void keepMiddle(const std::string& name, double width) { middles_[name] = width; }

  // What is loaded: a single picture or one of any atlas; none when missing.
  TexturePtr getTexture(const std::string& name) const;
  std::shared_ptr<const TextureAtlas> getTextureAtlas(const std::string& baseName) const;
  void add(const std::string& name, TexturePtr texture);
  std::size_t bytes() const;  // of all textures alive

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

  std::string folder_;  // of what is expected
  double scale_ = 1;
  std::set<std::string> missed_;  // drawn before they were loaded
  std::map<std::string, double> middles_;
  std::map<std::string, std::vector<std::shared_ptr<Load>>> coming_;  // by file, with whoever waits
  std::map<std::string, std::shared_ptr<Texture>> known_;
  std::map<std::string, TexturePtr> textures_;
  std::map<std::string, std::shared_ptr<const TextureAtlas>> atlases_;
  std::vector<std::pair<std::shared_ptr<GpuTexture>, Pictures>> leaving_;
  std::shared_ptr<Timer> sweep_;
};

}  // namespace quorbel
