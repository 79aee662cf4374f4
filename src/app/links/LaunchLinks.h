#pragma once

#include "app/links/InvokeHandler.h"
#include "device/Value.h"

namespace quorbel {

// Opens what a launch address names: "quorbel://openscreen?name=ShopPopup&panel=1". A phone may tell
// of one launch twice: that counts once.
class LaunchLinks : public Object {
 public:
  static Value requestOf(const std::string& address);

 protected:
  void build() override { InvokeHandler::inst().addCallback({this, &LaunchLinks::onLaunch}); }

 private:
  void onLaunch(const InvokeHandler::Arguments& arguments);
  std::string last_;
  std::int64_t told_ = 0;
};

}  // namespace quorbel
