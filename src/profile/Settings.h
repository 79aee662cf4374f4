#pragma once

#include "core/AbstractView.h"

namespace quorbel {

// The settings panel at the side of every screen. It stays closed and out of sight for now.
class Settings : public AbstractView {
 public:
  static constexpr const char* NAME = "SettingsPanel";
  std::string name() const override { return NAME; }

  bool newsIsVisible() const { return false; }
  void lock(bool value) { asset()->touchable(!value); }
};

}  // namespace quorbel
