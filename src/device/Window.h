#pragma once

#include <string>
#include <vector>

#include "device/WindowEvent.h"

namespace quorbel {

// The game's only window, or an invisible picture of the same size if there is no display. The game's screen
// never changes its size; it is shown in the middle of the window, as large as possible.
class Window {
 public:
  struct Options {
    int width = 640, height = 1136;  // pixels of the game's screen
    bool offscreen = false;
    std::string title = "QUORBEL";
  };
  static bool open(const Options& options, std::string* error);
  static void close();
  static int width();  // pixels of the game's screen
  static int height();
  struct Area {
    int left = 0, low = 0, width = 1, height = 1;  // pixels, from the window's lower left corner
  };
  static Area drawn();  // where the window shows the game's screen
  static bool offscreen();

  static std::vector<WindowEvent> poll();
  static void inject(const WindowEvent& event);  // for scripts: puts the event into the window system's queue
  static void swap();                            // shows the drawn frame
  static void wait();                            // sleeps until the next frame is due
  static void raise();                           // brings the window in front of those of other programs
  static void keepAwake(bool awake);
  static void frameRate(int framesPerSecond);
  // Whether the system has a keyboard on the screen, which covers its lower part while the player types.
  static bool hasScreenKeyboard();
  // Opens the system's keyboard, if it has one, for a text field in that place.
  static void startTextInput(double x, double y, double width, double height);
  static void stopTextInput();
};

}  // namespace quorbel
