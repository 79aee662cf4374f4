#pragma once

#include "stage/Animatable.h"
#include "stage/Easing.h"
#include "stage/TextField.h"

namespace quorbel {

// A number that counts up to a new value. Lower values are shown at once.
class AnimatedCounterTextField : public TextField, public Animatable {
 public:
  AnimatedCounterTextField(double width, double height, std::string text, std::string fontName = "Verdana",
                           double fontSize = 12, std::uint32_t color = 0, bool bold = false)
      : TextField(width, height, std::move(text), std::move(fontName), fontSize, color, bold) {}

  static double lerp(double from, double to, double t) { return (1 - t) * from + t * to; }

  int currentCount() const { return current_; }
  void currentCount(int v);
  Callback<> onCount;  // called whenever the number changes
  int newCount() const { return target_; }
  void newCount(int v);  // a higher value waits for start()
  void start();
  void stop();  // keeps the value that is shown
  // Seconds from start() until this part of the way, from 0 to 1, is counted.
  double timeUntil(double part) const;

  static double timeFor(int count) { return count < 5 ? 1.5 : count < 10 ? 1 : 3; }
  double duration = 3;  // seconds
  std::string transition = "customEaseInOut";
  int needAutoScale = -1;  // more digits than this shrink to fit the field; -1: never

  void advanceTime(double seconds) override;
  bool finished() const override { return !counting_; }

 private:
  int current_ = 0, target_ = 0, from_ = 0;
  double time_ = 0;
  bool counting_ = false;
  Easing easing_ = nullptr;
};

}  // namespace quorbel
