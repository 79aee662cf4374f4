#include "device/Window.h"

#include <SDL.h>

#include <algorithm>
#include <csignal>
#include <cstdlib>
#include <memory>

#include "device/AppLife.h"
#include "device/Clock.h"
#include "device/EventLoop.h"
#include "device/Span.h"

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
  window = SDL_CreateWindow(opened.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width,
                            height, SDL_WINDOW_OPENGL | SDL_WINDOW_SHOWN | SDL_WINDOW_RESIZABLE);
  if (window) context = SDL_GL_CreateContext(window);
  return context;
}

// The game's screen keeps its shape, whatever the window's is.
void fitScreen() {
  int width = 0, height = 0;
  SDL_GL_GetDrawableSize(window, &width, &height);
  const double scale = std::min(double(width) / opened.width, double(height) / opened.height);
  across = Span(opened.width, width, scale);
  down = Span(opened.height, height, scale);
}

// Who closes the terminal or logs out leaves the game as with Ctrl-C, unless it was started to outlast that.
void closeOnHangup() {
  if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

WindowEvent touchEvent(WindowEvent::Kind kind, const SDL_TouchFingerEvent& finger) {
  WindowEvent event{kind};
  event.id = int(finger.fingerId);
  event.x = across.onScreen(double(finger.x) * across.window);
  event.y = down.onScreen(double(finger.y) * down.window);
  return event;
}

WindowEvent keyEvent(WindowEvent::Kind kind, const SDL_KeyboardEvent& key) {
  WindowEvent event{kind};
  event.text = SDL_GetKeyName(key.keysym.sym);
  event.shift = key.keysym.mod & KMOD_SHIFT;
  event.control = key.keysym.mod & KMOD_CTRL;
  return event;
}

std::string clipboard() {
  const std::unique_ptr<char, decltype(&SDL_free)> text(SDL_GetClipboardText(), &SDL_free);
  return text ? text.get() : "";
}

WindowEvent wheelEvent(const SDL_MouseWheelEvent& wheel) {
  WindowEvent event{WindowEvent::Kind::Wheel};
  event.x = across.onScreen(wheel.mouseX);
  event.y = down.onScreen(wheel.mouseY);
  event.notches = -double(wheel.preciseY);
  return event;
}

// Beside the game's screen there is nothing to touch, not even what waits there.
void begin(const WindowEvent& event, std::vector<WindowEvent>& events) {
  if (across.holds(event.x) && down.holds(event.y)) events.push_back(event);
}

void translate(const SDL_Event& sdl, std::vector<WindowEvent>& events) {
  using Kind = WindowEvent::Kind;
  switch (sdl.type) {
    case SDL_FINGERDOWN:
      begin(touchEvent(Kind::TouchBegan, sdl.tfinger), events);
      break;
    case SDL_FINGERMOTION:
      events.push_back(touchEvent(Kind::TouchMoved, sdl.tfinger));
      break;
    case SDL_FINGERUP:
      events.push_back(touchEvent(Kind::TouchEnded, sdl.tfinger));
      break;
    case SDL_MOUSEWHEEL:
      begin(wheelEvent(sdl.wheel), events);
      break;
    case SDL_KEYDOWN:
      events.push_back(keyEvent(Kind::KeyDown, sdl.key));
      if (events.back().control && events.back().text == "V")
        events.push_back({Kind::Text, 0, 0, 0, clipboard()});
      break;
    case SDL_KEYUP:
      events.push_back(keyEvent(Kind::KeyUp, sdl.key));
      break;
    case SDL_TEXTINPUT:
      events.push_back({Kind::Text, 0, 0, 0, sdl.text.text});
      break;
    case SDL_TEXTEDITING:
      events.push_back({Kind::TextEditing, 0, 0, 0, sdl.edit.text});
      break;
    case SDL_APP_DIDENTERBACKGROUND:
      events.push_back({Kind::Deactivate});
      break;
    case SDL_APP_DIDENTERFOREGROUND:
      events.push_back({Kind::Activate});
      break;
    case SDL_RENDER_DEVICE_RESET:  // a phone took away all pictures: only a new start brings them back
    case SDL_QUIT:
      // As a phone does before it ends a program.
      events.push_back({Kind::Deactivate});
      events.push_back({Kind::Close});
      break;
    case SDL_WINDOWEVENT:
      // Losing the focus is not the background; being minimised is.
      if (sdl.window.event == SDL_WINDOWEVENT_MINIMIZED) events.push_back({Kind::Deactivate});
      if (sdl.window.event == SDL_WINDOWEVENT_RESTORED) events.push_back({Kind::Activate});
      if (sdl.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) fitScreen();
      if (sdl.window.event == SDL_WINDOWEVENT_SIZE_CHANGED || sdl.window.event == SDL_WINDOWEVENT_EXPOSED)
        events.push_back({Kind::Exposed});
      break;
    case SDL_DROPFILE:  // phones hand over addresses like this, desktops what is dropped on the window
    case SDL_DROPTEXT:
      EventLoop::post([address = std::string(sdl.drop.file)] {
        AppLife::inst().dispatchEvent(AppLife::INVOKE, address);
      });
      SDL_free(sdl.drop.file);
      break;
    case SDL_RENDER_TARGETS_RESET:
      events.push_back({Kind::Exposed});
      break;
    default:
      break;
  }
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
  while (SDL_PollEvent(&sdl)) translate(sdl, events);
  return events;
}

void Window::inject(const WindowEvent& event) {
  using Kind = WindowEvent::Kind;
  SDL_Event sdl{};
  switch (event.kind) {
    case Kind::TouchBegan:
    case Kind::TouchMoved:
    case Kind::TouchEnded:
      sdl.type = event.kind == Kind::TouchBegan   ? SDL_FINGERDOWN
                 : event.kind == Kind::TouchMoved ? SDL_FINGERMOTION
                                                  : SDL_FINGERUP;
      sdl.tfinger.fingerId = event.id;
      sdl.tfinger.x = float(across.inWindow(event.x) / across.window);
      sdl.tfinger.y = float(down.inWindow(event.y) / down.window);
      break;
    case Kind::Wheel:
      sdl.type = SDL_MOUSEWHEEL;
      sdl.wheel.preciseY = float(-event.notches);
      sdl.wheel.mouseX = int(across.inWindow(event.x)), sdl.wheel.mouseY = int(down.inWindow(event.y));
      break;
    case Kind::KeyDown:
    case Kind::KeyUp:
      sdl.type = event.kind == Kind::KeyDown ? SDL_KEYDOWN : SDL_KEYUP;
      sdl.key.keysym.sym = SDL_GetKeyFromName(event.text.c_str());
      sdl.key.keysym.mod = Uint16((event.shift ? KMOD_SHIFT : 0) | (event.control ? KMOD_CTRL : 0));
      break;
    case Kind::Text:
    case Kind::TextEditing:
      sdl.type = SDL_TEXTINPUT;
      SDL_strlcpy(sdl.text.text, event.text.c_str(), sizeof sdl.text.text);
      break;
    case Kind::Activate:
    case Kind::Deactivate:
      sdl.type = SDL_WINDOWEVENT;
      sdl.window.event = event.kind == Kind::Activate ? SDL_WINDOWEVENT_RESTORED : SDL_WINDOWEVENT_MINIMIZED;
      break;
    case Kind::Exposed:
      sdl.type = SDL_WINDOWEVENT;
      sdl.window.event = SDL_WINDOWEVENT_EXPOSED;
      break;
    case Kind::Close:
      sdl.type = SDL_QUIT;
      break;
  }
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

void Window::keepAwake(bool awake) { awake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver(); }

void Window::frameRate(int frames) { framesPerSecond = std::max(frames, 1); }

void Window::startTextInput(double x, double y, double width, double height) {
  const double left = across.inWindow(x), top = down.inWindow(y);
  const SDL_Rect area{int(left), int(top), int(across.inWindow(x + width) - left),
                      int(down.inWindow(y + height) - top)};
  SDL_SetTextInputRect(&area);
  SDL_StartTextInput();
}

void Window::stopTextInput() { SDL_StopTextInput(); }

}  // namespace quorbel
