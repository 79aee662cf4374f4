#pragma once

#include "core/Core.h"
#include "device/Value.h"
#include "ui/BusyIndicator.h"

namespace quorbel {

// Checks whether an address can be reached. Meanwhile an indicator turns over a part of the popup.
class InternetConectionCheckFlow : public Core {
 public:
  InternetConectionCheckFlow(SpritePtr container, std::string url);

  void busyViewport(const Rectangle& area);  // the indicator is fitted into it
  void showBusy();                           // already before it runs; stop() ends that too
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
