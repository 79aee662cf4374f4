#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// A tool of test builds: puts the player into any phase of the tutorial.
class FTUEResetPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "FTUEResetPopup";
  FTUEResetPopup() : FramedPopup("") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override;
};

}  // namespace quorbel
