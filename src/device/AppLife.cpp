#include "device/AppLife.h"

#include <SDL_video.h>

namespace quorbel {

AppLife& AppLife::inst() {
  static const auto life = make<AppLife>();
  return *life;
}

void AppLife::leave() { SDL_MinimizeWindow(SDL_GL_GetCurrentWindow()); }

}  // namespace quorbel
