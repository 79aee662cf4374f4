#pragma once

#include <functional>
#include <string>
#include <vector>

#include "app/MainLoop.h"

namespace quorbel {

// Plays the real program from a text, on a clock that it steps. One command a line, # for comments:
//   wait S · tap X Y · tap NAME · drag X1 Y1 X2 Y2 S · type TEXT · key NAME · background · foreground
//   link ADDRESS · picture NAME · screen NAME · expect TEXT · waitfor TEXT S
// Names and texts are those of visible elements. Places are in points of the stage.
class ScriptPlayer {
 public:
  ScriptPlayer(MainLoop& loop, std::string pictures) : loop_(loop), pictures_(std::move(pictures)) {}
  std::function<std::string()> currentScreen;
  std::function<void(const std::string& address)> openLink;

  bool play(const std::string& file);  // false: a line failed; it was reported and a picture saved

 private:
  bool run(const std::string& command, const std::string& rest, std::string& problem);
  void wait(double seconds);
  void touch(WindowEvent::Kind kind, Point at);
  void tap(Point at);
  void drag(const std::string& rest);
  void type(const std::string& text);
  void press(const std::string& key);
  void picture(const std::string& name);
  bool waitFor(const std::string& rest);

  MainLoop& loop_;
  std::string pictures_;
};

}  // namespace quorbel
