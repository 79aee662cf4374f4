#pragma once

namespace quorbel {

// The game's own easings: three wobbles, two overshoots, the counters' push and a fade through greys.
class CustomTransition {
 public:
  static void registerAll();  // under their names in Constants, before any screen is made

  static double veryEaseOutElastic(double r);
  static double colorLinear(double r);
  static double lightEaseOutElastic(double r);
  static double gentleEasyOutBack(double r);  // for what has neighbours: it grows too large by 3 in 100
  static double lightEasyOutBack(double r);
  static double customEaseInOut(double r);  // ends at 1.5
  static double quorbelEaseOutElastic(double r);
  static double havyEasyOutBack(double r);
};

}  // namespace quorbel
