#pragma once

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "ui/BusyIndicator.h"
#include "ui/buttons/BaseButton.h"
#include "ui/popups/FastPopup.h"

namespace quorbel {

// Something takes a while. It stays until it is hidden by name.
class FastLoadingPopup : public FastPopup {
 public:
  static constexpr const char* NAME = "FastLoadingPopup";
  // The player hasn't asked for it, so he only sees it when it takes long or he touches the stage. The button
  // that he touched is wanted(): whoever has shown the popup presses it for him afterwards.
  static constexpr Param<bool> UNASKED{"unasked"};
  static ShowPopupNote note(std::string text) { return {NAME, {TEXT(std::move(text))}}; }
  explicit FastLoadingPopup(std::string text = TextsEnum::PURCHASE_INPROGRESS) : FastPopup(std::move(text)) {}
  std::string name() const override { return NAME; }
  using FastPopup::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;
  std::shared_ptr<BaseButton> wanted() const { return wanted_.lock(); }  // may be none

 protected:
  void prepareComponents() override;
  DisplayPtr makeIcon() override;
  void onAppearCompleteHandler() override { BasePopup::onAppearCompleteHandler(); }  // no countdown

  std::shared_ptr<BusyIndicator> _busy;

 private:
  void onTouch(const Touch& touch);
  std::shared_ptr<BaseButton> buttonBeneath(Point at);
  void reveal();

  bool isUnseen_ = false;
  std::weak_ptr<BaseButton> wanted_;
  std::shared_ptr<DelayedCall> patience_;
};

}  // namespace quorbel
