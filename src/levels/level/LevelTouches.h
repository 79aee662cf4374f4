#pragma once

#include "tutorial/TutorialMapChampionController.h"

namespace quorbel {

class LevelRing;
class MapChampion;

// One row of the table that says what a touch on an opened level does.
struct LevelTouch {
  enum Target { CHAMPION, LOCKED_CHAMPION, SUPER_CHAMPION, SLOT, GUARD };
  enum Action { NOTHING, SELECT, START_GAME, REFUSE, SHOW_MISSION };

  Target target;
  int state;   // the state of the page in which the row counts; ANY: in every state
  int answer;  // whether the target can be played, a Playable; ANY: whatever it is
  Action action;
  int gameType = -1;
  const char* text = nullptr;  // what a refusal tells the player; without it there is only a sound

  static constexpr int ANY = -100;
  static const LevelTouch& on(Target target, int state, int answer);
};

// Listens to the icons of a level's page and does what the table above says. The tutorial may take these
// listeners off the icons and put them back.
class LevelTouches : public Object {
 public:
  explicit LevelTouches(MapChampion& page) : page_(page) {}
  // Called once, when the icons exist.
  void attach(const LevelRing& ring, TutorialMapChampionController& tutorial);
  void hearChampion(int index, bool isLocked);
  // While a champion is being unlocked a tap doesn't select him: that takes another hearChampion(). But
  // isTapped() tells whether the player has tried.
  void hearUnlocking(int champion);
  bool isTapped() const { return isTapped_; }
  static void refuse(const char* text);  // shows the text, if there is one, with a sound

 private:
  // Replaces the champion's other listeners.
  void hear(int champion, const TutorialMapChampionController::Handler& handler);
  void onTouch(LevelTouch::Target target, const Event& event);
  int answerFor(LevelTouch::Target target, int slot) const;
  void startGame(int gameType, int slot);
  void showMission();

  MapChampion& page_;
  std::vector<std::shared_ptr<BaseButton>> champions_;
  TutorialMapChampionController::Handler onChampion_, onLocked_, onUnlocking_;
  bool isTapped_ = false;
};

}  // namespace quorbel
