#pragma once

#include "tutorial/TutorialMapChampionController.h"

namespace quorbel {

class LevelRing;
class MapChampion;

// What a touch on an opened level does: one row for each case.
struct LevelTouch {
  enum Target { CHAMPION, LOCKED_CHAMPION, SUPER_CHAMPION, SLOT, GUARD };
  enum Action { NOTHING, SELECT, START_GAME, REFUSE, SHOW_MISSION };

  Target target;
  int state;   // of the page; ANY: in every one
  int answer;  // whether the target can be played, a Playable; ANY: whatever it is
  Action action;
  int gameType = -1;
  const char* text = nullptr;  // of a refusal; none: it is only heard

  static constexpr int ANY = -100;
  static const LevelTouch& on(Target target, int state, int answer);
};

// Hears the icons of a level's page and does what the table says. The tutorial may take its handlers off the
// icons and put them back.
class LevelTouches : public Object {
 public:
  explicit LevelTouches(MapChampion& page) : page_(page) {}
  void attach(const LevelRing& ring, TutorialMapChampionController& tutorial);  // once
  void hearChampion(int index, bool isLocked);
  // A champion who is being unlocked can't be opened before the next hearChampion(), but isTapped() tells
  // afterwards whether the player has tried.
  void hearUnlocking(int champion);
  bool isTapped() const { return isTapped_; }
  static void refuse(const char* text);  // with a sound; without a text, it is only heard

 private:
  void hear(int champion, const TutorialMapChampionController::Handler& handler);  // in place of his others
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
