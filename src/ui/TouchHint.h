#pragma once

#include "ui/layout/DesignPage.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A hint at the foot of the page that a touch leads on, for a player who only waits.
class TouchHint : public DesignPage {
 public:
  static constexpr double ROOM = 86;     // the height that it takes
  static constexpr double PATIENCE = 5;  // seconds that a screen waits before it shows the hint
  void hold() { pop_->hold(); }          // hides the hint until come() is called
  void come() { pop_->start(); }

 protected:
  void build() override;

 private:
  std::shared_ptr<PopIn> pop_;
};

}  // namespace quorbel
