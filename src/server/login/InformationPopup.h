#pragma once

#include <array>

#include "server/login/UserInfoButton.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Asks the player which of two progressions to keep, as both belong to his account. Nothing closes this popup
// but his choice, because the login waits for it.
class InformationPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "InformationPopup";
  static constexpr const char* TEXTURES = "info_popup";   // loaded by whoever shows it
  using OnChoice = Callback<const Value&, const Value&>;  // selected, rejected
  static constexpr Param<Value> USER_INFO1{"userinfo1"}, USER_INFO2{"userinfo2"};
  static constexpr Param<OnChoice> CALLBACK{"callback"};

  InformationPopup() : FramedPopup("label_informaion") {}
  std::string name() const override { return NAME; }
  using FramedPopup::data;
  void data(Params value) override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  void onHideCompleteHandler() override;

 private:
  void consider(std::size_t card);
  void choose(std::size_t card);

  std::array<std::shared_ptr<UserInfoButton>, 2> cards_;
  bool chosen_ = false;
};

}  // namespace quorbel
