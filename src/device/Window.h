#pragma once

#include <string>
#include <vector>

#include "device/WindowEvent.h"

namespace quorbel {

// The one window, or an offscreen picture of the same size when there is no display. The size of the game's
// screen never changes; it is shown as large as the window has room for, in its middle.
class Window {
 public:
  struct Options {
    int width = 640, height = 1136;  // pixels of the game's screen
    bool offscreen = false;
    std::string title = "QUORBEL";
  };
  static bool open(const Options& options, std::string* error);
  static void close();
  static int width();  // of the game's screen
  static int height();
  struct Area {
    int left = 0, low = 0, width = 1, height = 1;  // pixels, from the window's lower left corner
  };
  static Area drawn();  // where the window shows the game's screen
  static bool offscreen();

  static std::vector<WindowEvent> poll();
  static void inject(const WindowEvent& event);  // scripts: goes through the window system's own queue
  static void swap();                            // shows the drawn frame
  static void wait();                            // sleeps until the next frame is due
  static void raise();                           // in front of other programs' windows
  static void keepAwake(bool awake);
  static void frameRate(int framesPerSecond);
  static bool hasScreenKeyboard();  // of the system; it covers the lower part while a field is in use
  // The system's keyboard, if any, for a field in that place.
  static void startTextInput(double x, double y, double width, double height);
  static void stopTextInput();
};

}  // namespace quorbel
