#pragma once

#include <array>

#include "server/login/UserInfoButton.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Two progressions are bound to the player's account: which one stays? There is no way out but to choose,
// whatever wants to clear the stage: the login waits for it.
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
