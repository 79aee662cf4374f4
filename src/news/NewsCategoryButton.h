#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The button that chooses one category of news: an icon on a coloured disc. A click turns it on or off before
// the owner's listener is called.
class NewsCategoryButton : public BaseButton {
 public:
  NewsCategoryButton(std::uint32_t color, const std::string& icon, double width, double height);
  bool active() const { return active_; }
  void active(bool v);

 protected:
  void build() override;

 private:
  bool active_ = false;
  NineImagePtr background_;
  ImagePtr disc_, shade_, ring_, icon_;
};

}  // namespace quorbel
