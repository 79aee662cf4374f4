#pragma once

#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

// Tells what a newer version of the game brings. Its button raises "ACTION_COMPLETE". Data: {"changelog":
// text}.
class NewVersionPopup : public CommonMainPopup {
 public:
  static constexpr const char* NAME = "NewVersionPopup";
  static constexpr const char* TEXTURES = "newVersionGfx";
  static constexpr const char* ACTION_COMPLETE = "ACTION_COMPLETE";

  NewVersionPopup()
      : CommonMainPopup("popup_bg_large", "label_mise_a_jour", "cross_fiolet", "icon_chairs", "rect_purpur") {
  }
  std::string name() const override { return NAME; }
  using CommonMainPopup::data;
  void data(Params value) override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onButtonClick() override;
  void onHideCompleteHandler() override;

 private:
  TextFieldPtr changelog_;
};

}  // namespace quorbel
