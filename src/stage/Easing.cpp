#include "stage/Easing.h"

#include <cmath>
#include <map>

#include "device/Log.h"

namespace quorbel {

namespace {

constexpr double PI = 3.14159265358979323846, OVERSHOOT = 1.70158;

double linear(double r) { return r; }
double easeIn(double r) { return r * r * r; }
double easeOut(double r) { return 1 + easeIn(r - 1); }
double easeInOut(double r) { return r < 0.5 ? easeIn(r * 2) / 2 : easeOut(r * 2 - 1) / 2 + 0.5; }
double easeInBack(double r) { return r * r * ((OVERSHOOT + 1) * r - OVERSHOOT); }
double easeOutBack(double r) { return 1 + (r - 1) * (r - 1) * ((OVERSHOOT + 1) * (r - 1) + OVERSHOOT); }
double easeOutElastic(double r) {
  if (r == 0 || r == 1) return r;
  return std::pow(2, -10 * r) * std::sin((r - 0.3 / 4) * 2 * PI / 0.3) + 1;
}
double easeOutQuad(double r) { return 1 - (1 - r) * (1 - r); }

std::map<std::string, Easing>& table() {
  static std::map<std::string, Easing> easings{{"linear", linear},
                                               {"easeIn", easeIn},
                                               {"easeOut", easeOut},
                                               {"easeInOut", easeInOut},
                                               {"easeInBack", easeInBack},
                                               {"easeOutBack", easeOutBack},
                                               {"easeOutElastic", easeOutElastic},
                                               {"easeOutQuad", easeOutQuad}};
  return easings;
}

}  // namespace

Easing easing(const std::string& name) {
  auto found = table().find(name);
  if (found != table().end()) return found->second;
  logLine("[Easing], unknown, " + name);
  return linear;
}

void registerEasing(const std::string& name, Easing easing) { table()[name] = easing; }

}  // namespace quorbel
