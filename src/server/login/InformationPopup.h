#pragma once

#include <array>

#include "server/login/UserInfoButton.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Two progressions are bound to the player's account: which one stays? There is no way out but to choose.
// Data: {"userinfo1": Value, "userinfo2": Value, "callback": OnChoice}.
class InformationPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "InformationPopup";
  static constexpr const char* TEXTURES = "info_popup";   // loaded by whoever shows it
  using OnChoice = Callback<const Value&, const Value&>;  // selected, rejected

  InformationPopup() : FramedPopup("label_informaion") {}
  std::string name() const override { return NAME; }
  using FramedPopup::data;
  void data(Params value) override;

 protected:
  void fill(Column& content) override;
  void onHideCompleteHandler() override;

 private:
  void choose(std::size_t card);

  std::array<std::shared_ptr<UserInfoButton>, 2> cards_;
};

}  // namespace quorbel
