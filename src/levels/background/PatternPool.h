#pragma once

#include <optional>
#include <vector>

#include "device/Callback.h"
#include "levels/background/BackgroundPattern.h"
#include "stage/Texture.h"

namespace quorbel {

// The motifs of wallpapers as textures, drawn ahead on another thread. For the last few pages it keeps small
// ones, which show what is seen through a niche of the corridor, and for one page a big one that fills the
// screen. A texture that is given up here stays alive while somebody shows it.
class PatternPool : public Object {
 public:
  using OnTexture = Callback<const TexturePtr&>;
  static PatternPool& inst();

  static Rectangle window();  // the part of the stage that small ones show, in points
  TexturePtr small(const BackgroundPattern& pattern);  // drawn at once when it wasn't prepared
  void prepareSmall(const BackgroundPattern& pattern);

  TexturePtr big(const BackgroundPattern& pattern);  // drawn at once when it wasn't prepared
  void prepareBig(const BackgroundPattern& pattern, OnTexture ready = nullptr);
  void disposeBig() { big_ = {}; }

 private:
  struct Entry {
    int key = -1;
    TexturePtr texture;  // null while it is being drawn
  };
  Entry* find(int key);
  void keep(Entry entry);

  std::vector<Entry> small_;  // the one asked for last is at the end
  Entry big_;
  OnTexture bigReady_;
};

}  // namespace quorbel
