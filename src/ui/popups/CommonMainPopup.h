#pragma once

#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// The frame with an icon in a showcase, a message below and one button at the bottom. Subclasses write both
// texts in fill(), and add parts there if they have more to say.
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
  virtual void tell(Column& content) { _text = say(content); }  // between icon and button
  virtual void onButtonClick() {}

  std::shared_ptr<Showcase> _showcase;
  std::shared_ptr<Message> _text;
  std::shared_ptr<Button> _button;
  std::string _borderTextureName, _iconTextureName;
};

}  // namespace quorbel
