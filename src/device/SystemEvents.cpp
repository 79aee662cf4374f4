#include "device/SystemEvents.h"

#include <SDL.h>

#include <memory>

#include "device/AppLife.h"
#include "device/EventLoop.h"

namespace quorbel {

namespace {

using Kind = WindowEvent::Kind;

WindowEvent touchEvent(Kind kind, const SDL_TouchFingerEvent& finger, const Span& across, const Span& down) {
  WindowEvent event{kind};
  event.id = int(finger.fingerId);
  event.x = across.onScreen(double(finger.x) * across.window);
  event.y = down.onScreen(double(finger.y) * down.window);
  return event;
}

WindowEvent keyEvent(Kind kind, const SDL_KeyboardEvent& key) {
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

WindowEvent wheelEvent(const SDL_MouseWheelEvent& wheel, const Span& across, const Span& down) {
  WindowEvent event{Kind::Wheel};
  event.x = across.onScreen(wheel.mouseX * across.point);
  event.y = down.onScreen(wheel.mouseY * down.point);
  event.notches = -double(wheel.preciseY);
  return event;
}

}  // namespace

void SystemEvents::read(const SDL_Event& sdl, const Span& across, const Span& down,
                        std::vector<WindowEvent>& events) {
  // Beside the game's screen there is nothing to touch, not even what waits there.
  auto begin = [&](const WindowEvent& event) {
    if (across.holds(event.x) && down.holds(event.y)) events.push_back(event);
  };
  switch (sdl.type) {
    case SDL_FINGERDOWN:
      begin(touchEvent(Kind::TouchBegan, sdl.tfinger, across, down));
      break;
    case SDL_FINGERMOTION:
      events.push_back(touchEvent(Kind::TouchMoved, sdl.tfinger, across, down));
      break;
    case SDL_FINGERUP:
      events.push_back(touchEvent(Kind::TouchEnded, sdl.tfinger, across, down));
      break;
    case SDL_MOUSEWHEEL:
      begin(wheelEvent(sdl.wheel, across, down));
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

SDL_Event SystemEvents::write(const WindowEvent& event, const Span& across, const Span& down) {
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
      sdl.wheel.mouseX = int(across.inWindow(event.x) / across.point);
      sdl.wheel.mouseY = int(down.inWindow(event.y) / down.point);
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
  return sdl;
}

}  // namespace quorbel
