#pragma once

#include "device/EventDispatcher.h"
#include "player/avatar/AvatarPainter.h"
#include "player/avatar/AvatarShelf.h"

namespace quorbel {

// Makes the pictures of all avatars, as round icons and as seated figures, and keeps them by avatar text. A
// drawn avatar ("v3:...") is ready at once. When the text names a picture, the caller gets the blank avatar
// first, and the callback brings the picture once it is loaded. For any other text the avatar stays blank.
// Raises "complete" once it can draw.
class AvatarCreator : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  using OnTexture = AvatarShelf::OnTexture;

  static AvatarCreator& instance();
  bool complete() const { return complete_; }

  TexturePtr getAvatarTexture(const std::string& avatarStr, OnTexture updateCallback = nullptr);
  void disposeAvatarTexture(const std::string& avatarStr);  // frees it unless it is the player's own

  // Draws the icons of a list that is about to be shown, on another thread and in this order. Until an icon
  // is drawn, getAvatarTexture() with a callback returns the blank avatar and has the icon drawn next. Only
  // the first icons of a long list are drawn before somebody asks for them, and the oldest ones that nobody
  // shows any more are freed.
  void drawAhead(const std::vector<std::string>& avatarStrs);
  // Tells that `callback` no longer waits for this avatar.
  void forgo(const std::string& avatarStr, const OnTexture& callback);

  // For a face that changes while the player sees it: draws the new icon on another thread and calls `ready`
  // with it. The old icon can stay until then.
  void drawIconAhead(const std::string& avatarStr, OnTexture ready);

  // Returns the seated figure, ready to be put on a chair. Only the last three drawn figures are kept.
  TexturePtr getChearAvatarTexture(const std::string& avatarStr, OnTexture updateCallback = nullptr,
                                   bool allowLoadTexture = true);
  // Draws the seated figure on another thread and calls `ready` with it.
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
  std::vector<std::string> recentlySeated_;  // avatar texts, the latest last
  struct Order {
    std::string avatarStr;
    bool seated = false;
    bool operator==(const Order&) const = default;
  };
  AvatarShelf& shelfOf(const Order& order) { return order.seated ? seated_ : icons_; }
  std::vector<Order> ahead_;  // what is still to be drawn on the other thread, the next one last
  // `painterAhead_` belongs to the other thread, which is at work while `drawing_` is true.
  std::shared_ptr<AvatarPainter> painter_, painterAhead_;
  bool complete_ = false, drawing_ = false;
};

}  // namespace quorbel
