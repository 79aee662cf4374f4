#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Stands in for a popup that isn't made yet: its name in a frame, and buttons to close it.
class PlaceholderPopup : public FramedPopup {
 public:
  explicit PlaceholderPopup(std::string title)
      : FramedPopup("", Constants::POPUP_SMALL_SIZE), title_(std::move(title)) {}
  static void add(std::initializer_list<const char*> names);  // registers one for each
  std::string name() const override { return title_; }

 protected:
  void fill(Column& content) override;

 private:
  std::string title_;
};

}  // namespace quorbel
