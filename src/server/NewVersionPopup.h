#pragma once

#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// Tells what a newer version of the game brings. Its button raises "ACTION_COMPLETE".
class NewVersionPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "NewVersionPopup";
  static constexpr Param<std::string> CHANGELOG{"changelog"};
  static constexpr const char* TEXTURES = "newVersionGfx";
  static constexpr const char* ACTION_COMPLETE = "ACTION_COMPLETE";

  NewVersionPopup() : FramedPopup("label_mise_a_jour") {}
  std::string name() const override { return NAME; }
  using FramedPopup::data;
  void data(Params value) override;

 protected:
  void fill(Column& content) override;
  void onHideCompleteHandler() override;

 private:
  void download();

  TextFieldPtr changelog_;
};

}  // namespace quorbel
