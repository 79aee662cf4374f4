#pragma once

#include <SDL_events.h>

#include <vector>

#include "device/Span.h"
#include "device/WindowEvent.h"

namespace quorbel {

// Turns the window system's events into the game's, and back for scripts. `across` and `down` say where the
// window shows the game's screen.
class SystemEvents {
 public:
  static void read(const SDL_Event& from, const Span& across, const Span& down, std::vector<WindowEvent>& to);
  static SDL_Event write(const WindowEvent& event, const Span& across, const Span& down);
};

}  // namespace quorbel
