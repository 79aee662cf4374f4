/*
 * Finds avatar textures on two shelves, one for icons and one for seated figures, and makes those
 * that are missing. A drawn avatar is painted at once with painter_, or queued in ahead_ and
 * painted by a worker with painterAhead_, one order at a time. The worker posts its bitmap back to
 * the event loop, where the shelf takes it and drawNext() starts the next order. A text that names
 * a picture waits on its shelf until the picture is loaded.
 */
#include "player/avatar/AvatarCreator.h"

#include <exception>

#include "core/ClipLibraryManager.h"
#include "core/TextureSettings.h"
#include "device/EventLoop.h"
#include "device/Worker.h"
#include "player/UserInfo.h"
#include "player/avatar/AvatarModel.h"
#include "player/avatar/AvatarPictures.h"
#include "player/avatar/Mood.h"

namespace quorbel {

namespace {

constexpr std::size_t SEATED_LIMIT = 3, DRAWN_AHEAD = 40, ICONS_KEPT = 60;

using Picture = ExternalImagesManager::Picture;

// Other players' texts may be anything: nothing comes of one that can't be drawn.
Picture draw(AvatarPainter* painter, Bitmap (AvatarPainter::*how)(const std::string&),
             const std::string& avatarStr) {
  // The painter is null until the library has come, and stays so without it. Both that and a
  // failed drawing give null, so callers have one case to handle.
  try {
    return painter ? std::make_shared<const Bitmap>((painter->*how)(avatarStr)) : nullptr;
  } catch (const std::exception&) {
    return nullptr;
  }
}

}  // namespace

AvatarCreator& AvatarCreator::instance() {
  static const auto creator = make<AvatarCreator>();
  return *creator;
}

void AvatarCreator::build() {
  // Success and failure share one handler, which tells them apart by whether the library can be
  // found.
  ClipLibraryManager::getInstance().loadList({"avatar.clips"}, {this, &AvatarCreator::onLibrary},
                                             {this, &AvatarCreator::onLibrary});
}

// Without the library the game goes on, with blank avatars.
void AvatarCreator::onLibrary() {
  if (const auto library = ClipLibraryManager::getInstance().getLibrary("avatar")) {
    // Two painters are needed because each one changes its own figures while drawing, and the two
    // threads may draw at the same time.
    for (auto* painter : {&painter_, &painterAhead_})
      *painter = std::make_shared<AvatarPainter>(*library, TextureSettings::scale());
  }
  complete_ = true;
  // Icons asked for before this moment are waiting in the queue, and nothing else would start
  // them.
  drawNext();
  dispatchEvent(COMPLETE);
}

TexturePtr AvatarCreator::getAvatarTexture(const std::string& avatarStr, OnTexture updateCallback) {
  if (const auto known = icons_.find(avatarStr)) return known;
  if (AvatarModel::isDrawn(avatarStr)) {
    // Only a caller with a callback can wait. Without one, the icon is drawn here even if it is
    // already queued, provided that the library has been dealt with.
    const bool comesLater = icons_.isAwaited(avatarStr) || icons_.isPromised(avatarStr);
    if (complete_ && !(updateCallback && comesLater)) {
      const Picture icon = draw(painter_.get(), &AvatarPainter::icon, avatarStr);
      return icon ? icons_.put(avatarStr, *icon) : icons_.blank();
    }
    icons_.await(avatarStr, updateCallback);
    // The order is moved to the end, which is drawn next. Erasing it first keeps it from being
    // queued twice; a seated order for the same text is left alone.
    std::erase(ahead_, Order{avatarStr});
    ahead_.push_back({avatarStr});
    drawNext();
  } else if (icons_.await(avatarStr, updateCallback)) {
    const auto onPicture = [this, avatarStr](const Picture& picture) {
      // A failed load is reported to the shelf too, so that the wait for this text ends.
      if (!picture) return void(icons_.arrive(avatarStr, nullptr));
      const Bitmap disc = AvatarPainter::rounded(*picture, TextureSettings::scale());
      icons_.arrive(avatarStr, &disc);
      icons_.thinOut(ICONS_KEPT);
    };
    AvatarPictures::load(AvatarPictures::addressOf(avatarStr, false), true, {this, onPicture});
  }
  return icons_.blank();
}

// A picture on its way is kept when it comes: else it would be loaded again.
void AvatarCreator::forgo(const std::string& avatarStr, const OnTexture& callback) {
  if (AvatarModel::isDrawn(avatarStr)) icons_.forgo(avatarStr, callback);
}

void AvatarCreator::disposeAvatarTexture(const std::string& avatarStr) {
  // exists() is asked first, because instance() would create the player's record just for this
  // comparison.
  if (UserInfo::exists() && avatarStr == UserInfo::instance()->avatarStr()) return;
  icons_.drop(avatarStr);
  std::erase(ahead_, Order{avatarStr});
}

void AvatarCreator::drawAhead(const std::vector<std::string>& avatarStrs) {
  // Going backwards leaves the first text at the end of the queue: A, B, C are pushed as C, B, A,
  // and A is drawn first.
  for (std::size_t i = avatarStrs.size(); i-- > 0;) {
    const std::string& text = avatarStrs[i];
    if (!AvatarModel::isDrawn(text) || icons_.find(text)) continue;
    // From index 40 on, a text is only promised. It enters the queue when getAvatarTexture() is
    // called for it with a callback.
    if (i >= DRAWN_AHEAD) {
      icons_.promise(text);
    } else if (icons_.await(text, nullptr)) {
      ahead_.push_back({text});
    }
  }
  drawNext();
}

// Orders at the end that nobody awaits any more are dropped first. Each place that adds an order
// calls this, and so does each finished drawing; `drawing_` keeps it to one job at a time.
void AvatarCreator::drawNext() {
  while (!ahead_.empty() && !shelfOf(ahead_.back()).isAwaited(ahead_.back().avatarStr)) ahead_.pop_back();
  if (!complete_ || drawing_ || ahead_.empty()) return;
  drawing_ = true;
  const Order order = ahead_.back();
  ahead_.pop_back();
  // The order is copied and the painter shared, so both last as long as the job does.
  Worker::run([this, order, painter = painterAhead_] {
    const auto how = order.seated ? &AvatarPainter::seated : &AvatarPainter::icon;
    const Picture drawn = draw(painter.get(), how, order.avatarStr);
    EventLoop::post([this, order, drawn] {
      // This must be reset before drawNext(), which would otherwise return at once and leave the
      // queue standing.
      drawing_ = false;
      if (shelfOf(order).arrive(order.avatarStr, drawn.get()) && order.seated) keepSeated(order.avatarStr);
      icons_.thinOut(ICONS_KEPT);
      drawNext();
    });
  });
}

TexturePtr AvatarCreator::getChearAvatarTexture(const std::string& avatarStr, OnTexture updateCallback,
                                                bool allowLoadTexture) {
  if (const auto known = seated_.find(avatarStr)) {
    // A figure in use again moves to the end of the list and so is dropped last.
    if (std::erase(recentlySeated_, avatarStr)) recentlySeated_.push_back(avatarStr);
    return known;
  }
  if (AvatarModel::isDrawn(avatarStr)) {
    // With a callback, a figure already on its way is waited for. In other cases it is drawn here,
    // on the calling thread.
    if (updateCallback && seated_.isAwaited(avatarStr)) {
      seated_.await(avatarStr, updateCallback);
      return seated_.blank();
    }
    const Picture figure = draw(painter_.get(), &AvatarPainter::seated, avatarStr);
    if (!figure) return seated_.blank();
    keepSeated(avatarStr);
    return seated_.put(avatarStr, *figure);
  }
  const std::string address = AvatarPictures::addressOf(avatarStr, true);
  if (!address.empty() && seated_.await(avatarStr, updateCallback)) {
    const auto onPicture = [this, avatarStr](const Picture& picture) {
      // A loaded picture joins the list without making room; the next keepSeated() does that.
      if (seated_.arrive(avatarStr, picture.get())) recentlySeated_.push_back(avatarStr);
    };
    AvatarPictures::load(address, allowLoadTexture, {this, onPicture});
  }
  return seated_.blank();
}

void AvatarCreator::keepSeated(const std::string& avatarStr) {
  // Several may have to go: with five in the list, three are dropped, and the new one makes three
  // again. The text is copied because the call erases the very element that front() refers to.
  while (recentlySeated_.size() >= SEATED_LIMIT)
    disposeChearAvatarTexture(std::string(recentlySeated_.front()));
  recentlySeated_.push_back(avatarStr);
}

void AvatarCreator::drawSeatedAhead(const std::string& avatarStr, OnTexture ready) {
  drawOne(seated_, avatarStr, std::move(ready));
}

void AvatarCreator::drawIconAhead(const std::string& avatarStr, OnTexture ready) {
  drawOne(icons_, avatarStr, std::move(ready));
}

// `ready` is called before this returns when the texture is known, and not at all when the text
// isn't a drawn avatar. The shelf's address tells which kind of picture to order.
void AvatarCreator::drawOne(AvatarShelf& shelf, const std::string& avatarStr, OnTexture ready) {
  if (const auto known = shelf.find(avatarStr)) return ready(known, avatarStr);
  if (!AvatarModel::isDrawn(avatarStr) || !shelf.await(avatarStr, std::move(ready))) return;
  ahead_.push_back({avatarStr, &shelf == &seated_});
  drawNext();
}

void AvatarCreator::disposeChearAvatarTexture(const std::string& avatarStr) {
  seated_.drop(avatarStr);
  std::erase(recentlySeated_, avatarStr);
}

TexturePtr AvatarCreator::getRoundedTextureFromBitmap(const Bitmap& picture) {
  return Texture::fromBitmap(AvatarPainter::rounded(picture, TextureSettings::scale()),
                             TextureSettings::scale());
}

}  // namespace quorbel
