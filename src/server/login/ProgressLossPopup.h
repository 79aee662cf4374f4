#pragma once

#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Says what the player gives up for good with the progression that he doesn't keep, before he does. Whoever
// closes it has another look at both.
class ProgressLossPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "ProgressLossPopup";
  static constexpr Param<Value> LOST{"lost"};  // a user-info
  static constexpr Param<Callback<>> AGREED{"agreed"};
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
