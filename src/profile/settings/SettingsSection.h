#pragma once

#include "ui/Pictures.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// A group of rows on the settings page, below a title with a string of bulbs on both sides.
class SettingsSection : public Sprite {
 public:
  static constexpr double HEAD = 46;  // height of the title
  SettingsSection(const char* title, double width)
      : title_(title), width_(width), parts_(make<Column>(width)) {}
  template <class Part>
  const std::shared_ptr<Part>& add(const std::shared_ptr<Part>& part, double gap) {
    return parts_->add(part, gap);
  }
  int rows() const;                      // how many are visible
  void arrange() { parts_->arrange(); }  // call this after rows were hidden, shown or resized

 protected:
  void build() override;

 private:
  const char* title_;
  double width_;
  std::shared_ptr<Column> parts_;
};

}  // namespace quorbel
