#pragma once

#include "duels/missions/MissionProgressVO.h"
#include "server/InternetConectionCheckFlow.h"
#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// Lets the player skip a mission for credits or, if there is an advert, for watching it.
class MissionSkipPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "MissionSkipPopup";
  static constexpr Param<MissionProgressPtr> PROGRESS{"progress"};
  // Is called when the popup has closed, but only if the mission was skipped.
  static constexpr Param<Callback<>> CALLBACK{"callback"};
  MissionSkipPopup() : FramedPopup("label_passer_la_mission", {BasicConstants::POPUP_BIG_SIZE.x, 770}) {}
  std::string name() const override { return NAME; }
  using FramedPopup::data;
  void data(Params value) override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  void appear() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  void offerAdvert(bool value);
  void showButtons();
  void pay(int type);
  void onPaid();

  std::shared_ptr<Showcase> frame_;  // is larger when there is no button for an advert
  std::shared_ptr<Column> buttons_;
  std::shared_ptr<Button> advert_;
  TextFieldPtr advertRow_;
  std::shared_ptr<InternetConectionCheckFlow> probe_;
  MissionProgressPtr progress_;
  Callback<> callback_;
};

}  // namespace quorbel
