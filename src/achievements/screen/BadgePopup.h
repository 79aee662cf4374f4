#pragma once

#include "achievements/screen/AchIcon.h"
#include "ui/Lettering.h"
#include "ui/ProgressBar.h"
#include "ui/motion/PopIn.h"
#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// Shows one badge: what it is for, and the player's progress or, if he has earned it, a button to share it.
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

  NineImagePtr shadow_;  // around the popup, because the page behind has a frame of the same kind
  std::shared_ptr<Lettering> title_;
  TextFieldPtr description_, quip_, percent_;
  SpritePtr done_;  // the ribbon of an earned badge
  std::shared_ptr<PopIn> landing_;
  std::shared_ptr<AchIcon> icon_;
  std::shared_ptr<ProgressBar> progress_;
  std::shared_ptr<Button> share_;
};

}  // namespace quorbel
