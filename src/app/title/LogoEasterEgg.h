#pragma once

#include "credits/TapsCounterEasterEgg.h"

namespace quorbel {

// The title's secret: whoever taps on it quickly enough gets credits, once on each device.
class LogoEasterEgg : public Object {
 public:
  explicit LogoEasterEgg(DisplayPtr title) : title_(std::move(title)) {}
  void refresh();  // asks the tutorial whether taps count already

 protected:
  void build() override;

 private:
  void give();

  const DisplayPtr title_;
  std::shared_ptr<TapsCounterEasterEgg> taps_;
};

}  // namespace quorbel
