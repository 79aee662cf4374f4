#pragma once

#include <functional>
#include <string>

#include "app/script/Interruptions.h"
#include "app/script/ScriptedTouches.h"
#include "app/script/ScriptedWorld.h"
#include "app/script/TutorialWalk.h"

namespace quorbel {

// Plays the game by a script, on a clock that it steps. A script has one command a line; one that begins with
// # is a comment. ScriptedTouches lists the commands for fingers and keys, ScriptedWorld those for what
// happens around the game. The others are:
//   link ADDRESS · picture NAME · screen NAME · expect TEXT · waitfor TEXT S
//   show NAME           opens the screen registered by that name with its sample, wherever the game is
//   popup NAME          the same for a popup; either sends away the popups that are open
//   rest S              goes on in real time, as for a player, and prints what a second of it cost
// Names and texts are those of visible elements.
//
// Whole games, whatever the questions are:
//   start GAME          at once: Duel, Super, Défense, Attaque or Mission
//   answer HOW [MODE]   waits for the question, taps DUO, CARRE or CASH if one is given, and answers
//                       "right", "wrong", or "slip": right but for a slip of the finger
//   guide               waits for the tutorial's guide and does what she says, until she has gone
//   tutorial PHASE      plays on until that phase is reached; 27: to the end
//   interrupt WITH      interrupts each moment of the tutorial from now on; WITH names what takes turns:
//                       popup, link, background, gauge, network, back, kill
//   watch               saves a picture of all that the guide says from now on: phase-N-guide-1, …
class ScriptPlayer {
 public:
  ScriptPlayer(MainLoop& loop, std::string pictures)
      : hand_(loop), loop_(loop), pictures_(std::move(pictures)), commands_(commands()) {
    commands_.merge(touches_.commands());
    commands_.merge(world_.commands());
    hand_.eachFrame = [this] { interruptions_.look(); };
  }
  bool play(const std::string& file);  // false: a line failed; it was reported and a picture saved

 private:
  // These return what is wrong, or an empty text.
  std::string run(const std::string& command, const std::string& rest);
  template <class Note>
  std::string open(const std::string& name);
  std::string answer(const std::string& rest);
  std::string tutorial(const std::string& rest);
  std::string waitFor(const std::string& rest);
  std::string atRest(const std::string& rest);
  ScriptCommands commands();
  void watch();
  bool patiently(double seconds, const std::function<bool(double wait)>& attempt);
  bool picture(const std::string& name);  // false: it can't be written

  StageHand hand_;
  TutorialWalk walk_{hand_, [this](const std::string& how) { return answer(how); }};
  MainLoop& loop_;
  std::string pictures_;
  Interruptions interruptions_{pictures_ + "/moments"};
  ScriptedTouches touches_{hand_};
  ScriptedWorld world_{hand_};
  ScriptCommands commands_;
};

}  // namespace quorbel
