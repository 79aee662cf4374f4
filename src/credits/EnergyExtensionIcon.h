#pragma once

#include "core/AbstractView.h"
#include "ui/Pictures.h"
#include "ui/motion/ScaleAnimation.h"

namespace quorbel {

// The icon that says that the gauge has an extension. Its filling shows how much of the extension's time is
// left. Without an extension it is hidden.
class EnergyExtensionIcon : public AbstractView {
 public:
  std::string name() const override { return "EnergyExtensionIcon"; }
  void update(double percent);  // 0 to 1
  void state(int value);        // ExtensionEnergyController::S_...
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
