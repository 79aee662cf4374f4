#pragma once

#include "app/Options.h"
#include "app/links/LaunchLinks.h"
#include "app/start/GameRoot.h"
#include "app/start/GpuProfileChecker.h"

namespace quorbel {

// The game as a program on its device: starts everything in its order, follows the way to the background and
// back, and reports errors that nobody caught. Window, graphics and files must be open.
class QUORBEL_Mobile : public Object {
 public:
  explicit QUORBEL_Mobile(const Options& options) : options_(options) {}
  const std::shared_ptr<GameRoot>& root() const { return root_; }

 protected:
  void build() override;

 private:
  void start();
  void initDisplayFramework();
  void onActivate();
  void onDeactivate();
  void scheduleReminders();
  static void uncaughtErrorHandler(const std::string& message);

  const Options options_;
  std::shared_ptr<GpuProfileChecker> checker_;
  std::shared_ptr<LaunchLinks> links_;
  std::shared_ptr<GameRoot> root_;
  bool started_ = false, deactivated_ = false;
};

}  // namespace quorbel
