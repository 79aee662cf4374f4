#pragma once

#include "app/links/InvokeHandler.h"
#include "device/Value.h"

namespace quorbel {

// Opens the screen named by the address with which the game was started, for example
// "quorbel://openscreen?name=ShopPopup&panel=1". A phone may report a start twice; the
// second time is ignored.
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
