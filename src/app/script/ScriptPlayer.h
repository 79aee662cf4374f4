#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "app/script/Interruptions.h"
#include "app/script/StageHand.h"
#include "app/script/TutorialWalk.h"

namespace quorbel {

class Question;
struct Notification;

// Plays the real program from a text, on a clock that it steps. One command a line, # for comments:
//   wait S · tap X Y · tap NAME · drag X1 Y1 X2 Y2 S · type TEXT · key NAME · background · foreground
//   swipe PLACE: quickly to the left, half a stage far; a place is X Y or a NAME
//   wheel NOTCHES PLACE: the mouse's wheel, downwards
//   press PLACE · slide PLACE · lift: one finger, step by step
//   link ADDRESS · picture NAME · screen NAME · expect TEXT · waitfor TEXT S
//   show NAME           opens the screen registered by that name with its sample, wherever the game is
//   popup NAME          the same for a popup; either sends away the popups that are open
// Names and texts are those of visible elements. Places are in points of the stage.
//
// Whole games, whatever the questions are:
//   start GAME          at once: Duel, Super, Défense, Attaque or Mission
//   answer HOW [MODE]   waits for the question, taps DUO, CARRE or CASH if one is given, and answers
//                       "right", "wrong", or "slip": right but for a slip of the finger
//   guide               waits for the tutorial's guide and does what he says, until he has gone
//   tutorial PHASE      plays on until that phase is reached; 27: to the end
//   interrupt WITH      popup, link, background, gauge, network and kill take turns at each moment of the
//                       tutorial from now on
//   watch               saves a picture of all that he says from now on: phase-N-guide-1, …
//   heard NAME|NAME     one of these sounds has begun since the one that the last "heard" found
//   say WORDS           dictation understands this from now on: proposals joined by commas, or an error
//   sale HOW            how the next purchase goes: succeeds, fails, cancelled, late or twice
//   server WHAT JSON    what happens at the stand-in server, see Backend::tell
//   adverts HOW         what becomes of adverts from now on: play, fail, silent or none (as it is at first)
//   network HOW         how the social network is: friends, strange, alone, fails or none (as at first)
//   stored STORE KEY JSON   what is kept on the device; keys of inner records follow after a dot
class ScriptPlayer {
 public:
  ScriptPlayer(MainLoop& loop, std::string pictures)
      : hand_(loop), loop_(loop), pictures_(std::move(pictures)) {
    hand_.eachFrame = [this] { interruptions_.look(); };
  }
  std::function<std::string()> currentScreen;
  std::function<void(const std::string& address)> openLink;
  std::function<bool(const std::string& game)> startGame;  // false: there is no such game
  std::function<const Question&()> question;               // in play

  bool play(const std::string& file);  // false: a line failed; it was reported and a picture saved

 private:
  // Each answers what is wrong, or nothing.
  std::string run(const std::string& command, const std::string& rest);
  static std::optional<Point> placeOf(const std::string& rest);
  std::string tap(const std::string& rest);
  std::string answer(const std::string& rest);
  std::string heard(const std::string& rest);
  std::string stored(const std::string& rest);
  std::string server(const std::string& rest);
  bool patiently(double seconds, const std::function<bool(double wait)>& attempt);
  std::string waitFor(const std::string& rest);
  void open(const Notification& view);
  bool picture(const std::string& name);  // false: it can't be written

  StageHand hand_;
  TutorialWalk walk_{hand_, [this](const std::string& how) { return answer(how); }};
  MainLoop& loop_;
  std::string pictures_;
  Interruptions interruptions_{pictures_ + "/moments"};
  std::size_t heard_ = 0;
  Point pressed_;
};

}  // namespace quorbel
