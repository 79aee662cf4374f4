#pragma once

#include "core/TextsEnum.h"
#include "ui/popups/FastPopup.h"

namespace quorbel {

// Tells that a purchase has failed.
class FastPurchaseFailPopup : public FastPopup {
 public:
  static constexpr const char* NAME = "FastPurchaseFailPopup";
  FastPurchaseFailPopup() : FastPopup(TextsEnum::PURCHASE_FAILURE, "icon_cross", Mood::SORRY) {}
  std::string name() const override { return NAME; }
};

}  // namespace quorbel
