#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"

namespace quorbel {

// The pictures of one game: loaded when it starts, released when the player goes back to the map. What was in
// memory before is never released here.
class InGameTextureManager : public Object {
 public:
  static InGameTextureManager& inst();

  void clean();  // forgets what was asked for and isn't loaded yet
  void addTextureToLoad(const std::string& name) { textures_.push_back(name); }
  void addAtlasToLoad(const std::string& name) { atlases_.push_back(name); }
  void load(Callback<> done = nullptr);                      // one load at a time
  void unload(const std::vector<std::string>& except = {});  // the names given stay
  void release(const std::vector<std::string>& names);       // only these; the others stay

 private:
  void onProgress(double done);

  std::vector<std::string> textures_, atlases_, loaded_;
  Callback<> done_;
};

}  // namespace quorbel
