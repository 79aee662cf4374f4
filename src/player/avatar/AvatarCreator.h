#pragma once

#include "device/EventDispatcher.h"
#include "player/avatar/AvatarPainter.h"
#include "player/avatar/AvatarShelf.h"

namespace quorbel {

// The pictures of all avatars, round and seated, each made once and kept by its avatar text. A drawn avatar
// ("v3:...") is there at once. For one that names a picture the blank avatar comes first, and the callback
// brings the picture. A text that is neither keeps the blank avatar. Raises "complete" once it can draw.
class AvatarCreator : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  using OnTexture = AvatarShelf::OnTexture;

  static AvatarCreator& instance();
  bool complete() const { return complete_; }

  TexturePtr getAvatarTexture(const std::string& avatarStr, OnTexture updateCallback = nullptr);
  void disposeAvatarTexture(const std::string& avatarStr);  // never the player's own

  // For a list that is about to be shown: draws its icons on another thread, in this order, one in a frame.
  // Until then they come like pictures, those that were asked for with a callback first. Of a long list only
  // the beginning is drawn before it is asked for, and what has been scrolled out of sight goes again.
  void drawAhead(const std::vector<std::string>& avatarStrs);
  void forgo(const std::string& avatarStr, const OnTexture& callback);  // it isn't needed any more

  // For a face that changes while it is seen: the new one comes once it is drawn, never the blank avatar.
  void drawIconAhead(const std::string& avatarStr, OnTexture ready);

  // Ready to be put on a chair. Only the last three drawn ones are kept.
  TexturePtr getChearAvatarTexture(const std::string& avatarStr, OnTexture updateCallback = nullptr,
                                   bool allowLoadTexture = true);
  // The same for one that will be seated.
  void drawSeatedAhead(const std::string& avatarStr, OnTexture ready);
  void disposeChearAvatarTexture(const std::string& avatarStr);

  static TexturePtr getRoundedTextureFromBitmap(const Bitmap& picture);

 protected:
  void build() override;

 private:
  void onLibrary();
  void drawNext();
  void drawOne(AvatarShelf& shelf, const std::string& avatarStr, OnTexture ready);
  void keepSeated(const std::string& avatarStr);

  AvatarShelf icons_{"blank_avatar"}, seated_{"blank_chair"};
  std::vector<std::string> recentlySeated_;  // the latest last
  struct Order {
    std::string avatarStr;
    bool seated = false;
    bool operator==(const Order&) const = default;
  };
  AvatarShelf& shelfOf(const Order& order) { return order.seated ? seated_ : icons_; }
  std::vector<Order> ahead_;  // to be drawn on the other thread, the next one last
  std::shared_ptr<AvatarPainter> painter_, painterAhead_;  // the second for that thread
  bool complete_ = false, drawing_ = false;                // `drawing_`: on that thread
};

}  // namespace quorbel
