#pragma once

#include "ui/popups/CommonPopup.h"

namespace quorbel {

// Stands in for a popup that isn't made yet: its name in a frame, and buttons to close it.
class PlaceholderPopup : public CommonPopup {
 public:
  explicit PlaceholderPopup(std::string title)
      : CommonPopup("popup_bg_large", "", "cross_fiolet"), title_(std::move(title)) {}
  static void add(std::initializer_list<const char*> names);  // registers one for each
  std::string name() const override { return title_; }

 protected:
  void prepareComponents() override;
  void addChildren() override;

 private:
  std::string title_;
};

}  // namespace quorbel
