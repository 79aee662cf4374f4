#pragma once

#include <limits>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "stage/Geometry.h"
#include "stage/Touch.h"

namespace quorbel {

class Stage;

// Where the last tap was, and since when what lies there now can be seen. Who taps there once more,
// impatient, means what he saw when he began, not what has come to light under his thumb meanwhile: "Retour"
// would begin a game on the map, and a row of the shop buy what it only offers. Touches elsewhere are none of
// its business. Seconds are those of the frames that were shown.
class LastTap {
 public:
  static LastTap& inst();

  void costs(const DisplayObject& button);      // who taps it spends something: it has to be read first
  void recognised(const DisplayObject& shown);  // it takes touches from now on, but could be seen before

  // The rest is for the stage. A finger that is held back has begun once one of these names its place: it
  // stays until what is there can be meant, or it pulls.
  bool holdsBack(Stage& stage, Point at);  // one that comes down there
  bool holds() const { return waits_.has_value(); }
  std::optional<Point> follow(TouchPhase phase, Point at);
  std::optional<Point> pass(Stage& stage, double seconds);
  void letGo() { waits_.reset(); }
  void count(const Touch& tap, Point start);
  void forget() { *this = {}; }

  static const DisplayObject* hearer(const DisplayObject* hit);  // of touches on it; none: at most the stage

 private:
  bool isTooEarly(Stage& stage, Point at);
  void watch(Stage& stage);
  bool isCostly(const DisplayObject& target) const;

  static constexpr double NEVER = -std::numeric_limits<double>::infinity();
  double now_ = 0;
  Point at_;
  double time_ = NEVER;
  std::weak_ptr<const DisplayObject> meant_;  // whom the first of these taps was for
  std::string name_;
  bool goesOn_ = false;                       // it was for somebody
  std::weak_ptr<const DisplayObject> there_;  // who would get the next one
  Rectangle place_;                           // on the stage
  double since_ = NEVER;                      // never: nothing has changed there
  std::optional<Point> waits_;                // the finger that is held back
  std::vector<std::weak_ptr<const DisplayObject>> costly_;
};

}  // namespace quorbel
