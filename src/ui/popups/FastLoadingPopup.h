#pragma once

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "ui/BusyIndicator.h"
#include "ui/buttons/BaseButton.h"
#include "ui/popups/FastPopup.h"

namespace quorbel {

// Tells that something takes a while. It stays until a HidePopupNote takes it away.
class FastLoadingPopup : public FastPopup {
 public:
  static constexpr const char* NAME = "FastLoadingPopup";
  // True when the player hasn't asked for what takes a while. Then he only sees the popup if it takes long,
  // or when he touches the stage. wanted() is the button that he has touched meanwhile: whoever has shown the
  // popup presses it for him afterwards.
  static constexpr Param<bool> UNASKED{"unasked"};
  static ShowPopupNote note(std::string text) { return {NAME, {TEXT(std::move(text))}}; }
  explicit FastLoadingPopup(std::string text = TextsEnum::PURCHASE_INPROGRESS) : FastPopup(std::move(text)) {}
  std::string name() const override { return NAME; }
  using FastPopup::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;
  std::shared_ptr<BaseButton> wanted() const { return wanted_.lock(); }  // may be null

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
