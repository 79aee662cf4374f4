#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Warns the player what he will lose for ever with the progression that he doesn't keep. If he closes the
// popup, he can choose again.
class ProgressLossPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "ProgressLossPopup";
  static constexpr Param<Value> LOST{"lost"};           // the user-info of that progression
  static constexpr Param<Callback<>> AGREED{"agreed"};  // called when the player accepts the loss
  ProgressLossPopup() : FramedPopup("label_informaion", {BasicConstants::POPUP_BIG_SIZE.x, 640}) {}
  std::string name() const override { return NAME; }
  using FramedPopup::data;
  void data(Params value) override;

 protected:
  void fill(Column& content) override;

 private:
  std::shared_ptr<Message> text_;
};

}  // namespace quorbel
