#pragma once

#include "achievements/screen/AchIcon.h"
#include "ui/Lettering.h"
#include "ui/ProgressBar.h"
#include "ui/motion/PopIn.h"
#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// One badge: what it is for, and how far the player is or, once he has it, the way to boast of it.
class BadgePopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "BadgePopup";
  static constexpr Param<AchVOPtr> VO{"vo"};
  BadgePopup() : FramedPopup("", {BasicConstants::POPUP_BIG_SIZE.x, HEIGHT}) {}
  std::string name() const override { return NAME; }
  using BasePopup::data;
  void data(Params value) override;
  void appear() override;

 protected:
  void fill(Column& content) override;
  void addChildren() override;
  void layout() override;

 private:
  static constexpr double HEIGHT = 748;

  void share();
  void onShared(const Value& result);

  NineImagePtr shadow_;  // the page behind it has a frame of the same kind
  std::shared_ptr<Lettering> title_;
  TextFieldPtr description_, quip_, percent_;
  SpritePtr done_;  // a ribbon that says so
  std::shared_ptr<PopIn> landing_;
  std::shared_ptr<AchIcon> icon_;
  std::shared_ptr<ProgressBar> progress_;
  std::shared_ptr<Button> share_;
};

}  // namespace quorbel
