#pragma once

#include "tutorial/overlay/GuideOptions.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

// The guide: he says one message after another and may point at something on the screen below, which goes on
// taking touches. Shown and hidden through Tutorial only, which hears from him once he has gone.
class FTUEPopup : public BasePopup {
 public:
  static constexpr const char* NAME = "FTUEPopup";
  std::string name() const override { return NAME; }

  // {"ids": vector of strings, "targets": GuideTargets, "data": GuideOptions}
  void data(Params request) override;
  void appear() override;
  void hide() override;

 private:
  void nextStep();
  void onTouch(const Touch& touch);

  std::vector<std::string> ids_;
  GuideTargets targets_;
  GuideOptions options_;
  std::size_t step_ = 0;
};

}  // namespace quorbel
