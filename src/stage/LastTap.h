#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "stage/Geometry.h"
#include "stage/Touch.h"

namespace quorbel {

class Stage;

// Keeps an impatient second tap from pressing what has only just come up under the thumb: "Retour" would
// begin a game on the map, and a row of the shop buy what it only offers. It remembers the last tap and since
// when whoever has come up there can be seen; a finger that comes down there too early is held back.
// Elsewhere the player knows what he taps. Seconds are those of the frames that were shown.
class LastTap {
 public:
  static LastTap& inst();

  void costs(const DisplayObject& button);      // who taps it spends something: it has to be read first
  void recognised(const DisplayObject& shown);  // it takes touches from now on, but could be seen before

  // The rest is for the stage.
  void count(const Touch& tap, Point start);  // a touch that began there has ended
  void forget() { *this = {}; }

  // The finger that is held back. Where follow() or pass() answer a place, it counts from now on, and as if
  // it had come down there just now: it pulls, or it has stayed until what is there could be meant.
  bool holdsBack(Stage& stage, Point at);  // one that comes down there
  bool holds() const { return held_.has_value(); }
  std::optional<Point> follow(TouchPhase phase, Point at);
  std::optional<Point> pass(Stage& stage, double seconds);
  void letGo() { held_.reset(); }

  static const DisplayObject* hearer(const DisplayObject* hit);  // of touches on it; none: at most the stage

 private:
  struct Tap {
    Point at;
    double time;  // of the latest of several that follow one another fast; the rest is about the first
    std::weak_ptr<const DisplayObject> target;
    std::string name;  // the target's
    bool wasHeard;     // there was a target
  };
  struct Newcomer {
    std::weak_ptr<const DisplayObject> who;  // nobody: what was there has only gone
    Rectangle place;                         // on the stage
    double since;                            // when it began to stand still
  };

  void watch(Stage& stage);
  bool isTooEarly(Stage& stage, Point at);
  bool isCostly(const DisplayObject& target) const;

  double now_ = 0;
  std::optional<Tap> tap_;            // none: it was long ago
  std::optional<Newcomer> newcomer_;  // in the place of the tap's target
  std::optional<Point> held_;         // where the finger came down
  std::vector<std::weak_ptr<const DisplayObject>> costly_;
};

}  // namespace quorbel
