#pragma once

#include "ui/Pictures.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// What belongs together on the settings page: a title on a string of bulbs, and below that rows of keys.
class SettingsSection : public Sprite {
 public:
  static constexpr double HEAD = 46;  // all but the rows
  SettingsSection(const char* title, double width)
      : title_(title), width_(width), parts_(make<Column>(width)) {}
  template <class Part>
  const std::shared_ptr<Part>& add(const std::shared_ptr<Part>& part, double gap) {
    return parts_->add(part, gap);
  }
  int rows() const;                      // that are to be seen
  void arrange() { parts_->arrange(); }  // after parts were hidden or shown

 protected:
  void build() override;

 private:
  const char* title_;
  double width_;
  std::shared_ptr<Column> parts_;
};

}  // namespace quorbel
