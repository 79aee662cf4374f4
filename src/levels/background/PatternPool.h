#pragma once

#include <optional>
#include <vector>

#include "device/Callback.h"
#include "levels/background/BackgroundPattern.h"
#include "stage/Texture.h"

namespace quorbel {

// The motifs of wallpapers as textures, drawn on another thread: small ones, of what is seen through a frame
// of the corridor, for the last few pages, and a single one as large as the screen. Whoever shows one keeps
// it alive.
class PatternPool : public Object {
 public:
  using OnTexture = Callback<const TexturePtr&>;
  static PatternPool& inst();

  static Rectangle window();                           // of the small pictures, in points of the stage
  TexturePtr small(const BackgroundPattern& pattern);  // drawn at once when it wasn't prepared
  void prepareSmall(const BackgroundPattern& pattern);

  TexturePtr big(const BackgroundPattern& pattern);  // drawn at once when it wasn't prepared
  void prepareBig(const BackgroundPattern& pattern, OnTexture ready = nullptr);
  void disposeBig() { big_ = {}; }

 private:
  struct Entry {
    int key = -1;
    TexturePtr texture;  // none while it is being drawn
  };
  Entry* find(int key);
  void keep(Entry entry);

  std::vector<Entry> small_;  // the last one asked for at the end
  Entry big_;
  OnTexture bigReady_;
};

}  // namespace quorbel
