#pragma once

#include "ui/layout/DesignPage.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// Tells a player who only waits that a touch leads on. It stands at the foot of the page.
class TouchHint : public DesignPage {
 public:
  static constexpr double ROOM = 86;     // that it takes there
  static constexpr double PATIENCE = 5;  // seconds until a screen lets it come
  void hold() { pop_->hold(); }          // out of sight
  void come() { pop_->start(); }

 protected:
  void build() override;

 private:
  std::shared_ptr<PopIn> pop_;
};

}  // namespace quorbel
