/*
 * A ready-made FastPopup with a tick icon and the glad mood; beyond the constructor's arguments it
 * changes just the sound and the name.
 */
#pragma once

#include "core/TextsEnum.h"
#include "ui/popups/FastPopup.h"

namespace quorbel {

// Tells that something has gone well.
class FastSuccessPopup : public FastPopup {
 public:
  static constexpr const char* NAME = "FastSuccessPopup";
  FastSuccessPopup() : FastPopup(TextsEnum::PURCHASE_SUCCESS, "icon_tick", Mood::GLAD) {
    _appearSoundName = SoundEnum::GOOD_ANSWER;
    _appearSoundVolume = 0.7;
  }
  std::string name() const override { return NAME; }
};

}  // namespace quorbel
