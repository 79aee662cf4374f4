#pragma once

#include "play/question/ClockLamps.h"
#include "stage/TextField.h"
#include "ui/motion/ZoomAmination.h"

namespace quorbel {

// The seconds left to answer, between two rows of lamps. In the last five the number is red, pulses and
// jumps. The middle of its lower edge is its origin.
class Countdown : public Sprite {
 public:
  Countdown(double scale, std::uint32_t color) : size_(scale), color_(color) {}
  bool isGlobal = false;  // one countdown for all questions: the number stays red from one to the next

  void restart() { lamps_->restart(); }
  void updateTextures() { lamps_->updateTextures(); }
  void color(std::uint32_t rgb);
  void shown(bool v);
  bool shown() const { return number_->visible(); }
  const TextFieldPtr& number() const { return number_; }

  void time(double seconds);
  void tick(int left);  // another second has gone
  bool locked() const { return locked_; }
  void locked(bool v);        // the number stands still, but the seconds are counted
  void endPulse(bool force);  // ends the pulse; with `force` at once, and the number gets back its colour

 protected:
  void build() override;

 private:
  void arrange();
  void warn();
  void beat(int left);

  double size_, lastTime_ = 0;
  std::uint32_t color_;
  bool locked_ = false;
  ImagePtr alarm_;  // the light behind the last seconds
  TextFieldPtr number_;
  std::shared_ptr<ClockLamps> lamps_;
  std::shared_ptr<ZoomAmination> pulse_;
};

}  // namespace quorbel
