#include "device/Window.h"

#include <SDL.h>

#include <algorithm>
#include <csignal>
#include <cstdlib>

#include "device/Clock.h"
#include "device/SystemEvents.h"

namespace quorbel {

namespace {

SDL_Window* window = nullptr;
SDL_GLContext context = nullptr;
Window::Options opened;
int framesPerSecond = 60;
double lastFrame = 0;
Span across, down;

bool isOffscreen() {
  const char* driver = SDL_GetCurrentVideoDriver();
  return driver && std::string(driver) == "offscreen";
}

bool createWindow(int width, int height) {
  window = SDL_CreateWindow(
      opened.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
      SDL_WINDOW_OPENGL | SDL_WINDOW_SHOWN | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  if (window) context = SDL_GL_CreateContext(window);
  return context;
}

// The game's screen keeps its shape, whatever the window's is.
void fitScreen() {
  int width = 0, height = 0, points = 0;
  SDL_GL_GetDrawableSize(window, &width, &height);
  SDL_GetWindowSize(window, &points, nullptr);
  const double scale = std::min(double(width) / opened.width, double(height) / opened.height);
  across = Span(opened.width, width, scale);
  down = Span(opened.height, height, scale);
  across.point = down.point = double(width) / std::max(points, 1);
}

// Who closes the terminal or logs out leaves the game as with Ctrl-C, unless it was started to outlast that.
void closeOnHangup() {
  if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

}  // namespace

bool Window::open(const Options& options, std::string* error) {
  opened = options;
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "1");
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");  // the click that brings the window in front counts
  SDL_SetHint(SDL_HINT_ORIENTATIONS, "Portrait PortraitUpsideDown");
  SDL_SetHint(SDL_HINT_ANDROID_TRAP_BACK_BUTTON, "1");  // a key like others
  if (options.offscreen) SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
  if (SDL_Init(SDL_INIT_VIDEO) != 0) {
    *error = SDL_GetError();
    return false;
  }
  closeOnHangup();
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);  // flat pictures need none, and it takes much memory

  double fit = 1;
  SDL_Rect desktop;
  if (!isOffscreen() && SDL_GetDisplayUsableBounds(0, &desktop) == 0) {
    fit = std::min({1.0, double(desktop.h - 40) / options.height, double(desktop.w) / options.width});
  }
  const int width = int(options.width * fit);
  if (!createWindow(width, options.height * width / options.width)) {
    *error = SDL_GetError();
    return false;
  }
  fitScreen();
  SDL_GL_SetSwapInterval(isOffscreen() ? 0 : 1);
  SDL_StopTextInput();
  return true;
}

void Window::close() {
  if (context) SDL_GL_DeleteContext(context);
  if (window) SDL_DestroyWindow(window);
  context = nullptr;
  window = nullptr;
  SDL_Quit();
}

int Window::width() { return opened.width; }
int Window::height() { return opened.height; }
Window::Area Window::drawn() {
  return {across.before, down.window - down.before - down.shown, across.shown, down.shown};
}
bool Window::offscreen() { return isOffscreen(); }

std::vector<WindowEvent> Window::poll() {
  std::vector<WindowEvent> events;
  SDL_Event sdl;
  while (SDL_PollEvent(&sdl)) {
    if (sdl.type == SDL_WINDOWEVENT && sdl.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) fitScreen();
    SystemEvents::read(sdl, across, down, events);
  }
  return events;
}

void Window::inject(const WindowEvent& event) {
  SDL_Event sdl = SystemEvents::write(event, across, down);
  SDL_PushEvent(&sdl);
}

void Window::swap() { SDL_GL_SwapWindow(window); }

void Window::wait() {
  const double left = lastFrame + 1.0 / framesPerSecond - Clock::stopwatch();
  if (left > 0.001) SDL_Delay(Uint32(left * 1000));
  lastFrame = Clock::stopwatch();
}

void Window::raise() {
  SDL_RestoreWindow(window);
  SDL_RaiseWindow(window);
}

void Window::keepAwake(bool awake) {
  if (awake)
    SDL_DisableScreenSaver();
  else
    SDL_EnableScreenSaver();
}

void Window::frameRate(int frames) { framesPerSecond = std::max(frames, 1); }

bool Window::hasScreenKeyboard() { return SDL_HasScreenKeyboardSupport(); }

void Window::startTextInput(double x, double y, double width, double height) {
  const double left = across.inWindow(x) / across.point, top = down.inWindow(y) / down.point;
  const SDL_Rect area{int(left), int(top), int(across.inWindow(x + width) / across.point - left),
                      int(down.inWindow(y + height) / down.point - top)};
  SDL_SetTextInputRect(&area);
  SDL_StartTextInput();
}

void Window::stopTextInput() { SDL_StopTextInput(); }

}  // namespace quorbel
