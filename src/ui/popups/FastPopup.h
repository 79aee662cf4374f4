#pragma once

#include "device/Timer.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/popups/BasePopup.h"
#include "ui/popups/Prize.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// A short message in a small panel, with an icon or without. It leaves by itself after a second and a half
// and then raises "close". Without data it says what it said last.
class FastPopup : public BasePopup {
 public:
  static constexpr const char* NAME = "FastPopup";
  static constexpr Param<std::string> TEXT{"text"};
  // What it brings: a present, which opens when the news is good and sinks away when it is bad.
  static constexpr Param<DisplayPtr> GAIN{"gain"};
  static constexpr Param<Callback<Point>> OPENED{"opened"};  // told where on the stage
  enum class Mood { NONE, GLAD, SORRY };
  explicit FastPopup(std::string text = "", std::string iconTextureName = "", Mood mood = Mood::NONE)
      : _text(std::move(text)), iconName_(std::move(iconTextureName)), mood_(mood) {}

  std::string name() const override { return NAME; }
  using BasePopup::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  virtual DisplayPtr makeIcon();  // none: only a text

  std::string _bgTextureName = "popup_small";
  NineImagePtr _bg;
  ImagePtr _iconImage;                  // none without an icon
  std::shared_ptr<Showcase> showcase_;  // around it
  TextFieldPtr _textField;
  std::string _text;
  std::shared_ptr<Timer> _timer;

 private:
  void react();
  void showGain(const DisplayPtr& gain);

  std::string iconName_;
  Mood mood_;
  std::shared_ptr<Prize> prize_;
  ImagePtr shadow_;  // of the prize, on the panel's upper edge
};

}  // namespace quorbel
