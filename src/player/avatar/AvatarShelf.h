#pragma once

#include <deque>
#include <map>
#include <set>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/Texture.h"

namespace quorbel {

// Keeps the finished avatar pictures of one kind, by avatar text, and knows who waits for those that are
// still being made.
class AvatarShelf {
 public:
  using OnTexture = Callback<const TexturePtr&, const std::string&>;  // gets the picture and its avatar text
  explicit AvatarShelf(const char* blankName) : blankName_(blankName) {}

  TexturePtr blank() const;
  TexturePtr find(const std::string& avatarStr) const;  // null: make it or wait for it
  TexturePtr put(const std::string& avatarStr, const Bitmap& picture);
  void drop(const std::string& avatarStr);  // frees the picture; nobody waits for it any more

  bool isAwaited(const std::string& avatarStr) const { return awaited_.count(avatarStr); }
  // Calls back when the picture arrives. Returns true when nobody has waited for it before.
  bool await(const std::string& avatarStr, OnTexture callback);
  void forgo(const std::string& avatarStr, const OnTexture& callback);
  // Remembers that this picture will be made as soon as somebody waits for it.
  void promise(const std::string& avatarStr) { promised_.insert(avatarStr); }
  bool isPromised(const std::string& avatarStr) const { return promised_.contains(avatarStr); }
  // Keeps the picture and hands it to all who wait for it. Returns false and keeps nothing when nobody waits,
  // or when there is no picture.
  bool arrive(const std::string& avatarStr, const Bitmap* picture);
  // Frees the oldest pictures that have arrived, except those that somebody shows, until only `most` are
  // left. The freed ones are promised again.
  void thinOut(std::size_t most);

 private:
  const char* blankName_;
  std::map<std::string, TexturePtr> textures_;
  std::deque<std::string> arrived_;  // avatar texts, the latest last
  std::set<std::string> promised_;
  std::map<std::string, std::vector<OnTexture>> awaited_;
};

}  // namespace quorbel
