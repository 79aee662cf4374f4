#pragma once

namespace quorbel {

// The game's own easings: three wobbles, three overshoots, the counters' push and a fade through greys.
class CustomTransition {
 public:
  static void registerAll();  // under their names in Constants, before any screen is made

  static double veryEaseOutElastic(double r);
  static double colorLinear(double r);
  static double lightEaseOutElastic(double r);
  static double gentleEasyOutBack(double r);  // grows too large by only 3 %, for parts with neighbours
  static double lightEasyOutBack(double r);
  static double customEaseInOut(double r);  // ends at 1.5
  static double quorbelEaseOutElastic(double r);
  static double havyEasyOutBack(double r);
};

}  // namespace quorbel
