#pragma once

#include "core/DelayCall.h"
#include "ui/Pictures.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

// An announcement over the whole screen: an icon in a halo and a title. It leaves at a touch or by itself.
class ActivatePopup : public BasePopup {
 public:
  static constexpr const char* NAME = "ActivatePopup";
  // The popup is built once both pictures are named.
  static constexpr Param<std::string> ICON_TEXTURE_NAME{"iconTextureName"},
      LABEL_TEXTURE_NAME{"labelTextureName"};
  static constexpr Param<double> STAYS{"delay"};                       // milliseconds
  static constexpr Param<Callback<>> CLOSE_CALLBACK{"closeCallback"};  // called once, when the popup has gone
  std::string name() const override { return NAME; }
  using BasePopup::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;

 protected:
  void initializeContent() override;
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  bool isReady() const { return !_iconTxt_name.empty() && !_labelTxt_name.empty(); }
  bool isCreated() const { return _galo && _icon && _label; }

  ImagePtr _galo, _icon, _label;

 private:
  void onTouch(const Touch& touch);

  std::shared_ptr<Quad> _touchWrapper;
  std::string _iconTxt_name, _labelTxt_name;
  double _delay = 1000;
  Callback<> _closeCallback;
  std::shared_ptr<DelayCall> _delayCall;
};

}  // namespace quorbel
