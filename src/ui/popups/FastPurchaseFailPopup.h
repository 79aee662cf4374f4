#pragma once

#include "core/TextsEnum.h"
#include "ui/popups/FastPopup.h"

namespace quorbel {

// A purchase that did not come about.
class FastPurchaseFailPopup : public FastPopup {
 public:
  static constexpr const char* NAME = "FastPurchaseFailPopup";
  FastPurchaseFailPopup() : FastPopup(TextsEnum::PURCHASE_FAILURE, "icon_cross", Mood::SORRY) {}
  std::string name() const override { return NAME; }
};

}  // namespace quorbel
