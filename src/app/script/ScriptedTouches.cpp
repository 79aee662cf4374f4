#include "app/script/ScriptedTouches.h"

#include <algorithm>
#include <cstdlib>

#include "app/script/StageSearch.h"
#include "device/Clock.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double FRAME = 1.0 / 60;
}

ScriptCommands ScriptedTouches::commands() {
  const auto always = [](auto act) {
    return [act](const std::string& rest) {
      act(rest);
      return "";
    };
  };
  return {
      {"wait",
       [this](const std::string& rest) {
         const auto seconds = numbersOf(rest);
         if (seconds.size() != 1) return "how long?";
         hand_.wait(seconds[0]);
         return "";
       }},
      {"tap", [this](const std::string& rest) { return at(rest, [this](Point to) { hand_.tap(to); }); }},
      {"drag",
       [this](const std::string& rest) {
         const auto n = numbersOf(rest);
         if (n.size() != 5) return "needs X1 Y1 X2 Y2 S";
         return hand_.drag({n[0], n[1]}, {n[2], n[3]}, n[4]), "";
       }},
      {"swipe",
       [this](const std::string& rest) {
         return at(rest, [this](Point from) {
           hand_.drag(from, {from.x - Stage::current()->stageWidth() / 2.0, from.y}, 0.2);
         });
       }},
      {"wheel", [this](const std::string& rest) { return wheel(rest); }},
      {"press", [this](const std::string& rest) { return finger(TouchPhase::Began, rest); }},
      {"slide", [this](const std::string& rest) { return finger(TouchPhase::Moved, rest); }},
      {"lift", always([this](const std::string&) {
         hand_.touch(TouchPhase::Ended, pressed_);
         hand_.wait(FRAME);
       })},
      {"type", always([this](const std::string& text) { hand_.type(text); })},
      {"key", always([this](const std::string& name) { hand_.press(name); })},
      {"background", always([this](const std::string&) { hand_.send(WindowEvent::Kind::Deactivate); })},
      {"foreground", always([this](const std::string&) { hand_.send(WindowEvent::Kind::Activate); })},
      {"away", always([this](const std::string& seconds) {
         hand_.send(WindowEvent::Kind::Deactivate);
         Clock::advance(std::atoll(seconds.c_str()) * 1000);
         hand_.send(WindowEvent::Kind::Activate);
       })},
  };
}

std::string ScriptedTouches::at(const std::string& place, const std::function<void(Point)>& touch) {
  const auto point = numbersOf(place);
  const auto found = point.size() == 2 ? Point{point[0], point[1]} : touchPointOf(*Stage::current(), place);
  if (!found) return "nothing to touch by that name";
  touch(*found);
  return "";
}

std::string ScriptedTouches::finger(TouchPhase phase, const std::string& place) {
  return at(place, [&](Point to) {
    hand_.touch(phase, pressed_ = to);
    hand_.wait(FRAME);
  });
}

std::string ScriptedTouches::wheel(const std::string& rest) {
  const auto blank = std::min(rest.find(' '), rest.size());
  const auto notches = numbersOf(rest.substr(0, blank));
  if (notches.empty()) return "how far?";
  return at(rest.substr(std::min(blank + 1, rest.size())),
            [&](Point over) { hand_.turnWheel(over, notches[0]); });
}

}  // namespace quorbel
