#pragma once

#include "core/Core.h"
#include "device/Value.h"
#include "ui/BusyIndicator.h"

namespace quorbel {

// Checks whether an address can be reached. Meanwhile it shows a turning indicator on a part of the popup.
class InternetConectionCheckFlow : public Core {
 public:
  InternetConectionCheckFlow(SpritePtr container, std::string url);

  void busyViewport(const Rectangle& area);  // the indicator is fitted into it
  void showBusy();                           // may be called before run(); stop() hides the indicator again
  void run(Callback<> ok = nullptr, Callback<> ko = nullptr);
  void stop();  // neither callback comes

 private:
  void onResult(const Value& result);

  SpritePtr container_;
  std::string url_;
  std::shared_ptr<BusyIndicator> busy_;
  Callback<> ok_, ko_;
  int runs_ = 0;
};

}  // namespace quorbel
