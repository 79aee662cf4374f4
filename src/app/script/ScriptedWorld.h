#pragma once

#include "app/script/ScriptCommands.h"
#include "app/script/StageHand.h"

namespace quorbel {

// The commands for what happens around the game while a script plays; "heard" and "stored" check
// what the game has done.
//   heard NAME|NAME     one of these sounds has begun since the one that the last "heard" found
//   say WORDS           dictation understands this from now on: proposals joined by commas, or an error
//   sale HOW            how the next purchase goes: succeeds, fails, cancelled, late or twice
//   server WHAT JSON    what happens at the stand-in server, see Backend::tell
//   adverts HOW         what becomes of adverts from now on: play, fail, silent or none (as it is at first)
//   network HOW         how the social network is: friends, strange, alone, fails or none (as at first)
//   account NAME        who logs in at the social network from now on: alex, hugo ...
//   stored STORE KEY JSON   what is kept on the device; keys of inner records follow after a dot
class ScriptedWorld {
 public:
  explicit ScriptedWorld(StageHand& hand) : hand_(hand) {}
  ScriptCommands commands();

 private:
  std::string heard(const std::string& rest);
  static std::string stored(const std::string& rest);
  std::string server(const std::string& rest);

  StageHand& hand_;
  std::size_t heard_ = 0;
};

}  // namespace quorbel
