#pragma once

#include "device/Timer.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/popups/BasePopup.h"
#include "ui/popups/Prize.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// A short message in a small panel, with or without an icon. It leaves by itself after a second and a half
// and then raises "close". Shown without data it repeats its last message.
class FastPopup : public BasePopup {
 public:
  static constexpr const char* NAME = "FastPopup";
  static constexpr Param<std::string> TEXT{"text"};
  // What the player gets, wrapped in a present. The present opens when the news is good, and sinks away when
  // it is bad.
  static constexpr Param<DisplayPtr> GAIN{"gain"};
  static constexpr Param<Callback<Point>> OPENED{"opened"};  // gets the place where the present opens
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
  virtual DisplayPtr makeIcon();  // null: there is only a text

  std::string _bgTextureName = "popup_small";
  NineImagePtr _bg;
  ImagePtr _iconImage;                  // null without an icon
  std::shared_ptr<Showcase> showcase_;  // around the icon
  TextFieldPtr _textField;
  std::string _text;
  std::shared_ptr<Timer> _timer;

 private:
  void react();
  void showGain(const DisplayPtr& gain);

  std::string iconName_;
  Mood mood_;
  std::shared_ptr<Prize> prize_;
  ImagePtr shadow_;  // the prize's, on the panel's upper edge
};

}  // namespace quorbel
