#pragma once

#include "device/Timer.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/popups/BasePopup.h"
#include "ui/popups/LightRail.h"

namespace quorbel {

// A toast: a message on a framed sheet that slides up from the bottom edge. The player can go on using the
// screen behind it.
class BottomPopup : public BasePopup {
 public:
  static constexpr const char* NAME = "BottomPopup";
  static constexpr Param<std::string> TEXT{"text"};
  static constexpr Param<double> STAYS{"delay"};         // milliseconds until it leaves by itself
  static constexpr Param<double> COOL_DOWN{"coolDown"};  // seconds before a touch anywhere sends it away
  static constexpr double SEEN = 200;                    // the height that it covers
  static constexpr int DELAY = 1000, ST_UNKNOWN = 0, ST_APEARING = 1, ST_HIDING = 2;
  std::string name() const override { return NAME; }
  using BasePopup::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;
  void destroy() override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  bool isHiding() const override { return _state == ST_HIDING; }

 private:
  void countDown();
  void awaitTouch();
  void deafen();
  void onTouch(const Touch& touch);
  void slide(double to, double seconds, const char* easing, Callback<> done);

  std::string _bgTextureName = "popup_bg_small";
  NineImagePtr _bg, frame_;
  DisplayPtr paper_;
  ImagePtr _hotSpot;
  std::shared_ptr<LightRail> rail_;
  TextFieldPtr _textTF;
  std::shared_ptr<Timer> _timer;
  std::shared_ptr<DelayedCall> coolDown_;
  int _state = ST_UNKNOWN;
};

}  // namespace quorbel
