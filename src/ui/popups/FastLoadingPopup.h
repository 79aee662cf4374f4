#pragma once

#include "core/TextsEnum.h"
#include "ui/BusyIndicator.h"
#include "ui/popups/FastPopup.h"

namespace quorbel {

// Something takes a while. It stays until it is hidden by name.
class FastLoadingPopup : public FastPopup {
 public:
  static constexpr const char* NAME = "FastLoadingPopup";
  explicit FastLoadingPopup(std::string text = TextsEnum::PURCHASE_INPROGRESS) : FastPopup(std::move(text)) {}
  std::string name() const override { return NAME; }

  void hide() override {
    _busy->animate(false);
    FastPopup::hide();
  }

 protected:
  void prepareComponents() override {
    FastPopup::prepareComponents();
    _busy = make<BusyIndicator>();
  }
  void addChildren() override {
    FastPopup::addChildren();
    _item->addChild(_busy);
  }
  void layout() override {
    FastPopup::layout();
    placeIcon(*_busy);
  }
  void onAppearCompleteHandler() override { BasePopup::onAppearCompleteHandler(); }  // no countdown

  std::shared_ptr<BusyIndicator> _busy;
};

}  // namespace quorbel
