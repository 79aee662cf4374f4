#pragma once

#include "ui/Pictures.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// What belongs together on the settings page: a board with its title, and below that rows of keys.
class SettingsSection : public Sprite {
 public:
  static constexpr double HEAD = 50, BELOW = 25, FRAME = HEAD + BELOW;  // all but the rows
  SettingsSection(const char* title, double width);
  template <class Part>
  const std::shared_ptr<Part>& add(const std::shared_ptr<Part>& part, double gap) {
    return parts_->add(part, gap);
  }
  void arrange();  // after parts were hidden or shown

 protected:
  void build() override;

 private:
  const char* title_;
  double width_;
  NineImagePtr card_;
  std::shared_ptr<Column> parts_;
};

}  // namespace quorbel
