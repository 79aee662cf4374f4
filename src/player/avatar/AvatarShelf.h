#pragma once

#include <deque>
#include <map>
#include <set>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/Texture.h"

namespace quorbel {

// The finished avatar pictures of one kind, by avatar text, and a list of who waits for those that are still
// being made.
class AvatarShelf {
 public:
  using OnTexture = Callback<const TexturePtr&, const std::string&>;  // with its avatar text
  explicit AvatarShelf(const char* blankName) : blankName_(blankName) {}

  TexturePtr blank() const;
  TexturePtr find(const std::string& avatarStr) const;  // none: make it or wait for it
  TexturePtr put(const std::string& avatarStr, const Bitmap& picture);
  void drop(const std::string& avatarStr);  // also one on its way

  bool isAwaited(const std::string& avatarStr) const { return awaited_.count(avatarStr); }
  bool await(const std::string& avatarStr, OnTexture callback);  // true: nobody did before
  void forgo(const std::string& avatarStr, const OnTexture& callback);
  // It comes once somebody awaits it, not before.
  void promise(const std::string& avatarStr) { promised_.insert(avatarStr); }
  bool isPromised(const std::string& avatarStr) const { return promised_.contains(avatarStr); }
  // Puts what was awaited and tells everybody. Nothing comes of a missing picture.
  bool arrive(const std::string& avatarStr, const Bitmap* picture);
  // Of those that have arrived so many stay, and all that somebody shows; the others are promised again.
  void thinOut(std::size_t most);

 private:
  const char* blankName_;
  std::map<std::string, TexturePtr> textures_;
  std::deque<std::string> arrived_;  // the latest last
  std::set<std::string> promised_;
  std::map<std::string, std::vector<OnTexture>> awaited_;
};

}  // namespace quorbel
