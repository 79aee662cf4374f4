#pragma once

#include "core/BaseScreen.h"

namespace quorbel {

// Stands in for a screen that isn't made yet: its name, and the way back. add() registers one for each name.
class PlaceholderScreen : public BaseScreen {
 public:
  explicit PlaceholderScreen(std::string title) : title_(std::move(title)) {}
  static void add(std::initializer_list<const char*> names, const Backdrop& backdrop = Backdrop::STUDIO);

 protected:
  void initializeContent() override;

 private:
  std::string title_;
};

}  // namespace quorbel
