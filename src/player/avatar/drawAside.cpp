#include "player/avatar/drawAside.h"

#include <exception>
#include <memory>

#include "core/ClipLibraryManager.h"
#include "device/EventLoop.h"
#include "device/Worker.h"
#include "player/avatar/AvatarModel.h"

namespace quorbel {

void drawAside(const std::string& avatar, double pixelsPerPoint, std::function<Pieces(AvatarPainter&)> draw,
               Callback<const Pieces&> arrive) {
  const auto library = ClipLibraryManager::getInstance().getLibrary("avatar");
  if (!library || !AvatarModel::isDrawn(avatar)) return arrive({});
  Worker::run([library, pixelsPerPoint, draw = std::move(draw), arrive = std::move(arrive)] {
    const auto drawn = std::make_shared<Pieces>();
    try {
      AvatarPainter painter(*library, pixelsPerPoint);
      *drawn = draw(painter);
    } catch (const std::exception&) {
    }
    EventLoop::post([arrive, drawn] { arrive(*drawn); });
  });
}

}  // namespace quorbel
