#pragma once

#include <string>

namespace quorbel {

// An event that the system sends to the game. Positions are in pixels of the game's own screen.
struct WindowEvent {
  enum class Kind {
    TouchBegan,
    TouchMoved,
    TouchEnded,
    Wheel,
    KeyDown,
    KeyUp,
    Text,
    TextEditing,
    Activate,
    Deactivate,
    Exposed,  // what the window showed is lost, or was drawn for another size
    Close
  };
  Kind kind;
  int id = 0;  // which finger
  double x = 0, y = 0;
  std::string text;  // Text: UTF-8, typed or pasted; keys: their name ("Return", "Backspace", "Left", ...)
  bool shift = false, control = false;
  double notches = 0;  // Wheel: how far it was turned down
};

}  // namespace quorbel
