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
  DisplayPtr makeIcon() override {
    const auto made = make<Sprite>();
    for (const auto& [size, color] : {std::pair{0.72, GOLD}, {0.66, 0x3B0A6E}}) {
      const auto disc = picture("avatar_background", size);
      disc->color(color);
      disc->centrePivot();
      made->addChild(disc);
    }
    _busy = make<BusyIndicator>(GOLD);
    _busy->scale(0.7);
    made->addChild(_busy);
    return made;
  }
  void onAppearCompleteHandler() override { BasePopup::onAppearCompleteHandler(); }  // no countdown

  std::shared_ptr<BusyIndicator> _busy;

 private:
  static constexpr std::uint32_t GOLD = 0xFFCB3D;
};

}  // namespace quorbel
