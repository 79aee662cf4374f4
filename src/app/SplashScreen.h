#pragma once

#include "core/BaseScreen.h"
#include "core/MainScreens.h"
#include "ui/Pictures.h"
#include "ui/motion/BlinkAnimation.h"
#include "ui/motion/Jelly.h"

namespace quorbel {

// Announces a game by a large label. `appearComplete` is called once, when the label has slid in.
class SplashScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = MainScreens::SPLASH;
  std::string name() const override { return NAME; }

 protected:
  void initializeContent() override;
  void onAppearCompleteHandler() override;

 private:
  void label(const std::string& value);

  std::shared_ptr<Jelly> sign_;  // hops when it has come, then a light passes over it
  ImagePtr label_;
  std::string name_;  // the name of the label's picture
  std::shared_ptr<BlinkAnimation> gleam_;
  Callback<> appearComplete;
};

}  // namespace quorbel
