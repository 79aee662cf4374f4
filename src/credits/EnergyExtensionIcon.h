#pragma once

#include "core/AbstractView.h"
#include "ui/Pictures.h"
#include "ui/motion/ScaleAnimation.h"

namespace quorbel {

// Tells that the gauge is extended, filled to what is left of the extension. Out of sight without one.
class EnergyExtensionIcon : public AbstractView {
 public:
  std::string name() const override { return "EnergyExtensionIcon"; }
  void update(double percent);  // 0 to 1
  void state(int value);        // of ExtensionEnergyController
  void show();
  void hide();

 protected:
  void initializeContent() override;

 private:
  void resize(double from, double to);

  ImagePtr empty_;
  std::shared_ptr<AppearAnimation> animation_;
  int state_ = -1;
};

}  // namespace quorbel
