#pragma once

#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// A framed popup with an icon in a showcase, a message below it and one button at the bottom. Subclasses set
// the texts of the message and the button in fill(), and can add parts there.
class CommonMainPopup : public FramedPopup {
 public:
  CommonMainPopup(std::string bgTextureName, std::string titleTextureName, std::string closeBtnTextureName,
                  std::string iconTextureName, std::string borderTextureName = "rect_purpur",
                  Point size = BasicConstants::POPUP_BIG_SIZE)
      : FramedPopup(std::move(titleTextureName), size, std::move(bgTextureName),
                    std::move(closeBtnTextureName)),
        _borderTextureName(std::move(borderTextureName)),
        _iconTextureName(std::move(iconTextureName)) {}

  void text(const std::string& message);

 protected:
  void fill(Column& content) override;
  virtual DisplayPtr icon() { return picture(_iconTextureName); }
  virtual void tell(Column& content) { _text = say(content); }  // what stands between icon and button
  virtual void onButtonClick() {}

  std::shared_ptr<Showcase> _showcase;
  std::shared_ptr<Message> _text;
  std::shared_ptr<Button> _button;
  std::string _borderTextureName, _iconTextureName;
};

}  // namespace quorbel
